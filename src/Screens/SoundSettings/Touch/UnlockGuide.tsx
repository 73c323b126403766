import { Image, View } from 'react-native';
import { Text } from '../../../Components/Text';
import { LocalImages } from '../../../Content/LocalImages';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { isDark } from '../../../Logics/Theme/Theme';
import { DeviceModelType } from '../../../Models/ProductIds';

interface Props {
  /** Key of the earbud's picture, without its ending for the theme. */
  earbud: string;
  byButton?: boolean;
}

export const unlockText = (byButton: boolean): string =>
  byButton ? messages.TOUCH_LOCK_DESCRIPTION_BUTTON : messages.TOUCH_LOCK_DESCRIPTION_TOUCH;

const Guide = ({ earbud, byButton = false }: Props) => (
  <View style={styles.panel}>
    <View style={styles.pictures}>
      <View style={styles.column}>
        <Image
          source={LocalImages[`${earbud}_${isDark() ? 'dark' : 'light'}`]}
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

const Lun3UnlockGuide = () => <Guide earbud="lun3_guide_lch" />;
const Cub2UnlockGuide = () => <Guide earbud="cub2_guide_lch" />;
const Orb6UnlockGuide = () => <Guide earbud="orb6_guide_lch_button" byButton />;

const guides = new Map<DeviceModelType | undefined, typeof Lun3UnlockGuide>([
  [DeviceModelType.NKP_LUN3, Lun3UnlockGuide],
  [DeviceModelType.NKP_LUN3plus, Lun3UnlockGuide],
  [DeviceModelType.NKP_CUB2, Cub2UnlockGuide],
  [DeviceModelType.NKP_ORB6, Orb6UnlockGuide],
]);

/** Shows how the locked touch sensors of a model are set free. */
export function UnlockGuide({ model }: { model: DeviceModelType | undefined }) {
  const OfModel = guides.get(model);
  return OfModel ? <OfModel /> : null;
}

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
