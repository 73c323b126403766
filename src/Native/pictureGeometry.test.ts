import { fitInto, wholePixels } from './pictureGeometry';

test('a picture keeps its shape in a box of another', () => {
  const fitted = fitInto({ width: 300, height: 400 }, { width: 400, height: 300 });
  expect(fitted).toEqual({ width: 300, height: 225 });
});

test('a region at the edge stays inside when it is rounded', () => {
  const region = { x: 49.5, y: -0.6, width: 50.5, height: 50.5 };
  const whole = wholePixels(region, { width: 100, height: 100 });
  expect(whole).toEqual({ x: 49, y: 0, width: 51, height: 51 });
});
