import { useNavigation } from '../../Utils/navigation';

/** A finger may come off a header's button after its screen has gone: such a press does not count. */
export function useHeaderPress(onPress: () => void): () => void {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) onPress();
  };
}
