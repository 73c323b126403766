import { StyleSheet, View } from 'react-native';
import { StyledDialog } from '../../../Components/Dialog/StyledDialog';
import { messages } from '../../../Localization/messages';
import { isValidCoordinate } from '../../../Logics/ProductLocator/LocatorPosition';
import { openMapAppForChina } from '../../../Logics/ProductLocator/mapLinks';
import type { ProductLocatorRecord } from '../../../Logics/ProductLocator/ProductLocatorData';
import { LocatorSpringButton } from '../Map/buttons';

interface Props {
  data: ProductLocatorRecord | undefined;
  visible: boolean;
  onDismiss: () => void;
}

/** Baidu Maps takes one place at a time: the user says which bud's. */
export function EarbudsDialogForChina({ data, visible, onDismiss }: Props) {
  if (!data) return null;
  const buds = [
    { side: 'lch', letter: 'L', position: data.leftPosition },
    { side: 'rch', letter: 'R', position: data.rightPosition },
  ] as const;
  const buttons = (
    <View style={styles.buttons}>
      {buds
        .filter(({ position }) => isValidCoordinate(position))
        .map(({ side, letter, position }) => (
          <LocatorSpringButton
            key={side}
            deviceType={side}
            onPress={() => {
              openMapAppForChina(position, data.name, letter);
              onDismiss();
            }}
          />
        ))}
    </View>
  );
  return (
    <StyledDialog
      visible={visible}
      title={messages.ME_036}
      message={messages.ME_182}
      contents={buttons}
      button={[{ title: messages.BU_23, type: 'negative', onPress: onDismiss }]}
    />
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 32, marginBottom: 24 } });
