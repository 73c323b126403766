import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import { showErrorPopup } from '../Logics/Alerts/Alerts';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { logDebugError } from '../Utils/log';
import { goBackSafe, useNavigation } from '../Utils/navigation';

/**
 * The screens of a module that is loaded when the first of them opens, by their names. Not by `lazy`,
 * which holds each screen back for 300 ms however soon it is there.
 */
export function lateArea<Name extends string>(load: () => Promise<Record<Name, ComponentType>>) {
  let loaded: Record<Name, ComponentType> | undefined;
  const fetchArea = async () => {
    loaded = await load();
    return loaded;
  };

  function screenOf(name: Name) {
    // biome-ignore lint/correctness/noComponentHookFactories: made once for each route, never while drawing
    function LateScreen() {
      const navigation = useNavigation();
      const [area, setArea] = useState(loaded);
      useEffect(() => {
        if (area) return;
        fetchArea().then(setArea, (error: unknown) => {
          logDebugError(error);
          showErrorPopup();
          goBackSafe(navigation);
        });
      }, [area, navigation]);
      const Screen: ComponentType | undefined = area?.[name];
      return Screen ? <Screen /> : <View style={styles.ground} />;
    }
    return () => LateScreen;
  }

  /** For an area that is about to be needed. */
  screenOf.preload = () => void fetchArea().catch(logDebugError);
  return screenOf;
}

const styles = EStyleSheetWrapper.create({
  ground: { flex: 1, backgroundColor: '$backgroundPrimary' },
});
