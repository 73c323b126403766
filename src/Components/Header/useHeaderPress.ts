import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/** A finger may come off a header's button after its screen has gone: such a press does not count. */
export function useHeaderPress(onPress: () => void): () => void {
  // The page that shows the widgets by themselves has no screens.
  const navigation = useContext(NavigationContext);
  return () => {
    if (!navigation || navigation.isFocused()) onPress();
  };
}
