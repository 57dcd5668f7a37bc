import { loader } from 'engine';
import { Common } from 'g/common/Common';
import { StringBuffer } from 'g/common/StringBuffer';
import { anyNumber, type Commands, command } from 'g2/console/command';
import { TestGeo } from './TestGeo';

const PIECE = 'helloworld';

const format = (text: string, ...values: unknown[]) => Common.format(text, '${}', ...values);

function timeOf(step: () => void): number {
  const start = Common.getMillisec();
  step();
  return Common.getMillisec() - start;
}

export const speedTests: Commands = {
  'test.string_buffer': command('测试字符串拼接的速度', { count: anyNumber }, ({ count }) => {
    const joined = { text: '' };
    const plain = timeOf(() => {
      for (let i = 0; i < count; i++) joined.text += PIECE;
    });
    const buffer = new StringBuffer();
    const buffered = timeOf(() => {
      for (let i = 0; i < count; i++) buffer.append(PIECE);
    });
    return (
      `测试1:+号操作, 执行次数:${count} 消耗时间:${plain}\n` +
      `测试2:GStringBuffer, 执行次数:${count} 消耗时间:${buffered}\n`
    );
  }),
  'test.format': command('测试文字格式化', {}, (_values, _done, output) => {
    output.print(`测试1:${format('你好')}`);
    output.print(`测试2:${format('你好,我叫${}', '林远')}`);
    output.print(`测试3:${format('${}你好,我叫${}', '阿宁', '林远')}`);
    output.print(`测试4:${format('${}你好,我叫${},我今年${}岁了', '阿宁', '林远', 37)}`);
  }),
  'test.preload_map': command('预加载1号地图的背景', {}, (_values, _done, output) => {
    const url = 'region/bg/1/0_0.jpg';
    loader.load([{ url, type: 'image' }], (success: boolean) =>
      output.print(success ? '加载完成!' : `加载失败:${url}`),
    );
  }),
  'test.dijkstra_speed': command(
    '测试寻路速度，结果写入日志',
    { vNum: anyNumber, pathRatio: anyNumber },
    ({ vNum, pathRatio }) => TestGeo.testDijkstraPerformance(vNum, pathRatio),
  ),
};
