/**
 * Whether the page's own zoom can scale the stage, which keeps edges on whole pixels. Firefox shows only a corner of a
 * sliced picture below a zoom.
 */
export const canZoom = () => CSS.supports('zoom', '1') && !CSS.supports('-moz-appearance', 'none') && !enlargesTexts();

/** WebKit draws no text smaller than nine pixels, as it is after the zoom: on narrow screens labels would overlap. */
function enlargesTexts(): boolean {
  const probe = document.createElement('div');
  probe.style.cssText = 'zoom:0.4;font-size:16px';
  document.body.append(probe);
  const isLarger = Number.parseFloat(getComputedStyle(probe).fontSize) > 16;
  probe.remove();
  return isLarger;
}
