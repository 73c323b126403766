import { Image, View } from 'react-native';
import { Text } from '../../../Components/Text';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { isDark } from '../../../Logics/Theme/Theme';
import type { OwnScreens } from '../../../Models/DeviceModelInfo';
import { LocalImages } from '../../../Utils/LocalImages';

interface Props {
  earbud: NonNullable<OwnScreens['unlockGuide']>;
  byButton: boolean;
}

export const unlockText = (byButton: boolean): string =>
  byButton ? messages.TOUCH_LOCK_DESCRIPTION_BUTTON : messages.TOUCH_LOCK_DESCRIPTION_TOUCH;

/** Shows how locked touch sensors are set free. */
export const UnlockGuide = ({ earbud, byButton }: Props) => (
  <View style={styles.panel}>
    <View style={styles.pictures}>
      <View style={styles.column}>
        <Image
          source={LocalImages[earbud[isDark() ? 'dark' : 'light']]}
          resizeMode="contain"
          style={styles.earbud}
        />
        {!byButton && <Text style={styles.caption}>x2, x3</Text>}
      </View>
      <Image source={LocalImages.operation_lock} resizeMode="contain" style={styles.lock} />
    </View>
    <Text style={styles.text}>{unlockText(byButton)}</Text>
  </View>
);

const styles = EStyleSheetWrapper.create({
  panel: {
    width: '100%',
    marginBottom: 20,
    padding: 12,
    borderRadius: 5,
    backgroundColor: '$backgroundSecondary',
  },
  pictures: { flexDirection: 'row', justifyContent: 'center' },
  column: { alignItems: 'center' },
  earbud: { width: 80, height: 80 },
  caption: { fontSize: 13, color: '$textSecondary' },
  lock: { width: 130, height: 80 },
  text: { marginTop: 10, fontSize: 14, lineHeight: 20, color: '$textPrimary' },
});
