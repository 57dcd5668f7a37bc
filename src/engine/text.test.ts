import { HtmlText, Label, Panel, stage } from 'engine';
import { afterEach, expect, test } from 'vitest';

afterEach(() => stage.destroyChildren());

test('a label has the size of its text in the same statement, off stage too', () => {
  const label = new Label('中文ab');
  expect([label.width, label.height]).toEqual([60, 25]);
  label.anchorX = 0.5;
  label.text = '中';
  expect([label.width, label.pivotX]).toEqual([20, 10]);
  label.stroke = 4;
  label.fontSize = 30;
  expect([label.width, label.height]).toEqual([30, 38]);
  label.wordWrap = true;
  label.width = 60;
  label.text = '一二三四五';
  expect([label.width, label.height]).toEqual([60, 114]);
  label.text = null;
  expect([label.text, label.height]).toEqual(['', 0]);
});

test('rich text is as high as its text or as set, whichever is more', () => {
  const text = new HtmlText();
  text.width = 100;
  text.height = 0;
  text.innerHTML = '中'.repeat(12);
  expect(text.height).toBe(75);
  text.innerHTML = '中';
  expect(text.height).toBe(25);
  text.height = 40;
  expect(text.height).toBe(40);
  text.style.fontSize = 40;
  expect([text.height, text.textWidth]).toEqual([50, 40]);
  text.style.padding = '5,0,7,0';
  expect(text.height).toBe(62);
});

test('a panel scrolls as far as the rich text that it has just been given', () => {
  const panel = new Panel();
  panel.size(100, 50);
  const text = panel.addChild(new HtmlText());
  text.width = 100;
  text.innerHTML = '中'.repeat(20);
  expect([panel.barV.max, text.height]).toEqual([50, 100]);
});

test('markup of players stays text on the page', () => {
  const text = stage.addChild(new HtmlText());
  text.innerHTML = 'a<img src=x onerror=alert(1)>b<script>c</script><font color="red;background:url(x)">d &lt;img>';
  text._render();
  const element = text._element!;
  expect(element.textContent).toBe('abcd <img>');
  expect(element.querySelector('img, script')).toBeNull();
  expect(element.outerHTML).not.toContain('url(');
});
