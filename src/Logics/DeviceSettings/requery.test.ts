import { provideFeatures, requery } from './requery';

test('features are read one after the other, past those that fail or are not there', async () => {
  const story: string[] = [];
  const query =
    (name: string, fails = false) =>
    async () => {
      story.push(name);
      await null;
      if (fails) throw new Error('refused');
      story.push(`${name} done`);
    };
  provideFeatures({
    BatteryInfoFunc: { init() {}, query: query('battery', true) },
    BuildNumberFunc: { init() {}, query: query('build') },
    StreamingCodecFunc: { init() {}, query: query('codec') },
  });
  await requery(
    'BatteryInfoFunc.query',
    'EqFunc.query',
    'BuildNumberFunc.query',
    'StreamingCodecFunc.query',
  );
  expect(story).toEqual(['battery', 'build', 'build done', 'codec', 'codec done']);
});
