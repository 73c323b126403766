import type { ReactElement } from 'react';
import { Image, type ImageSourcePropType, View } from 'react-native';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { createRightArrow } from '../../Components/createRightArrow';
import { Text } from '../../Components/Text';
import { useAppSize } from '../../Components/useAppSize';
import { LanguageCode, language } from '../../Localization/messages';
import { alert_01 } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { SemiBoldFontWeight } from '../../Utils/Constants';
import { isImageSourcePropType, isValidString } from '../../Utils/Converters';

interface Props {
  title: string;
  image: ImageSourcePropType | ReactElement;
  value?: string | undefined;
  onPress: () => void;
  /** Leads nowhere for now, but takes the tap so that its owner can say why. */
  isDisable?: boolean;
  /** Grey, and deaf to taps. */
  isInActive?: boolean;
  /** The setting is still to be made. */
  needIndicator?: boolean;
  testId?: string | undefined;
}

/** Below this width the long Russian titles need thinner letters. */
const NARROW = 380;

/** A setting with its present value. */
export function CustomizeListCell({
  title,
  image,
  value,
  onPress,
  isDisable = false,
  isInActive = false,
  needIndicator = false,
  testId = '',
}: Props) {
  const isCramped = useAppSize().width < NARROW && language === LanguageCode.Russia;
  return (
    <PressableOpacity
      aria-disabled={isInActive}
      disabled={isInActive}
      onPress={onPress}
      style={styles.row}
      testID={testId}
    >
      <View style={styles.icon}>
        {isImageSourcePropType(image) ? (
          <Image source={image} resizeMode="contain" style={styles.picture} />
        ) : (
          image
        )}
      </View>
      {needIndicator && <View style={styles.dot} />}
      <View style={styles.texts}>
        <Text style={[styles.title, isCramped && styles.thin, isInActive && styles.inactive]}>
          {title}
        </Text>
        {isValidString(value) && <Text style={styles.value}>{value}</Text>}
      </View>
      {!isDisable && !isInActive && createRightArrow()}
    </PressableOpacity>
  );
}

const styles = EStyleSheetWrapper.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', paddingRight: 34 },
  icon: { width: 50, paddingLeft: 5, alignItems: 'center' },
  picture: { width: 40, height: 40 },
  dot: {
    position: 'absolute',
    left: 40,
    top: 10,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: alert_01,
  },
  texts: { flex: 1, marginLeft: 10, paddingVertical: 9 },
  title: { fontSize: 16, fontWeight: SemiBoldFontWeight, color: '$textPrimary' },
  thin: { fontWeight: '300' },
  inactive: { color: 'rgb(130,134,149)' },
  value: { marginTop: 1, fontSize: 14, color: '$textSecondary' },
});
