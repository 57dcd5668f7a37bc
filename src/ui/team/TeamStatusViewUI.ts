/*
 * A mouse-through strip with one child view of the same size.
 */
import { layout, View, view } from 'engine';

const strip = { width: 412, height: 105, mouseThrough: true };

export class TeamStatusViewUI extends layout(View, strip, { m_memberView: view(strip) }) {}
