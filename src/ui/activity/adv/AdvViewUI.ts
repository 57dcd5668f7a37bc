import { layout, View } from 'engine';

export class AdvViewUI extends layout(View, { width: 720, height: 1000 }, {}) {}
