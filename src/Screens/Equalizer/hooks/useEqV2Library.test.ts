import { renderHook } from '@testing-library/react-native';
import { after } from '../../../../simulator/testing/after';
import { connectAnew } from '../../../../simulator/testing/connection';
import { useEqV2Library } from './useEqV2Library';

test('two screens that open an empty library together store each preset once', async () => {
  await connectAnew('WDN1');
  const { result } = await renderHook(() => [useEqV2Library('PEQ'), useEqV2Library('PEQ')]);
  await after(() => {});
  for (const { appPresetEqEntities } of result.current) {
    expect(appPresetEqEntities.map(({ id }) => id)).toEqual([1, 2, 3, 4, 5]);
  }
});
