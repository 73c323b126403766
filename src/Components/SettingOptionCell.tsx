import type { ReactElement } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { isImageSourcePropType, isValidString } from '../Utils/Converters';
import { ControlNameContext } from './controlName';
import { Text } from './Text';

interface Props {
  title: string;
  image?: ImageSourcePropType | ReactElement;
  cellIconImageStyle?: StyleProp<ImageStyle>;
  /** The control at the right end: a switch, a radio button, an arrow. */
  actionElement?: ReactElement | null;
  note?: string | null;
  /** Under the note. */
  additionalElement?: ReactElement | null;
  hideBottomLine?: boolean;
  inactive?: boolean;
  cellStyle?: StyleProp<ViewStyle>;
}

/** The row of settings screens. */
export function SettingOptionCell({
  title,
  image,
  cellIconImageStyle,
  actionElement,
  note,
  additionalElement,
  hideBottomLine = false,
  inactive = false,
  cellStyle,
}: Props) {
  return (
    <View style={styles.cell}>
      <View style={[styles.row, cellStyle, inactive && styles.inactive]}>
        {image !== undefined && (
          <View style={styles.icon}>
            {isImageSourcePropType(image) ? (
              <Image
                source={image}
                resizeMode="contain"
                style={[styles.iconImage, cellIconImageStyle]}
              />
            ) : (
              image
            )}
          </View>
        )}
        <Text style={[styles.title, image === undefined && styles.titleAlone]}>{title}</Text>
        <View style={styles.action}>
          <ControlNameContext value={title}>{actionElement}</ControlNameContext>
        </View>
      </View>
      {isValidString(note) && <Text style={styles.note}>{note}</Text>}
      {additionalElement}
      {!hideBottomLine && <View style={styles.bottomLine} />}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  cell: { width: '100%' },
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center' },
  inactive: { opacity: 0.5 },
  icon: { marginLeft: 4 },
  iconImage: { width: 44, height: 44 },
  title: { flex: 1, marginVertical: 20, marginLeft: 4, fontSize: 15, color: '$textPrimary' },
  // As far in as a title beside an icon, and as the note.
  titleAlone: { marginLeft: 52 },
  // Switches and arrows place themselves at its right edge; a radio button stands in it.
  action: {
    minWidth: 78,
    alignSelf: 'stretch',
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: 20,
  },
  note: {
    marginTop: -5,
    marginLeft: 52,
    marginRight: 20,
    marginBottom: 15,
    fontSize: 13,
    lineHeight: 18,
    color: '$textSecondary',
  },
  bottomLine: { width: '100%', height: 1, backgroundColor: '$headerColor' },
});
