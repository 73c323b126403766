import { type ReactNode, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Divider } from '../../../Components/Divider';
import { ScrollPage } from '../../../Components/ScrollPage';
import { useAppSize } from '../../../Components/useAppSize';
import { isDark } from '../../../Logics/Theme/Theme';
import { BudId, type DeviceKey, KeyTypeId } from '../../../Models/KeyTypes';
import { keyKindString, keyTypeString } from '../../../Models/keyAssignRecords';
import { type LocalImageKey, LocalImages } from '../../../Utils/LocalImages';
import { KeyLine, keyColor } from './KeyLine';
import { KeySelectSlider, type KeySelectSliderProps } from './KeySelectSlider';
import { ChannelValue, LRTab, type LRTabProps } from './LRTab';
import { TouchSensorArea } from './TouchSensorAlert';

type WithoutTheme<Key> = Key extends `${infer Name}_light` ? Name : never;

/** A picture that exists in light and in dark. */
export type GuidePicture = WithoutTheme<LocalImageKey>;

/** Below this height a screen makes room for its list. */
export const useIsShortScreen = () => useAppSize().height_body < 600;

interface Props {
  tabs?: LRTabProps;
  slider?: KeySelectSliderProps;
  picture: GuidePicture;
  pictureSize?: number;
  keyName: string;
  color?: string;
  /** The list fades while the touch sensors are off. */
  followsTouchSetting?: boolean;
  children: ReactNode;
}

/** One key at a time: its picture and name, and below them the list of what it does. */
export function KeyPage({
  tabs,
  slider,
  picture,
  pictureSize = 170,
  keyName,
  color,
  followsTouchSetting = false,
  children,
}: Props) {
  const isShort = useIsShortScreen();
  const size = isShort ? 110 : pictureSize;
  return (
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.page}>
      {tabs && <LRTab {...tabs} />}
      <View style={[styles.top, { height: isShort ? 124 : 200 }]}>
        {slider && <KeySelectSlider {...slider} />}
        <Image
          source={LocalImages[`${picture}_${isDark() ? 'dark' : 'light'}`]}
          resizeMode="contain"
          style={{ flexShrink: 1, width: size, height: size }}
        />
      </View>
      <KeyLine name={keyName} color={color} style={styles.name} />
      <Divider />
      <TouchSensorArea showsSensor={followsTouchSetting} style={styles.rest}>
        <ScrollPage>
          <View style={styles.list}>{children}</View>
        </ScrollPage>
      </TouchSensorArea>
    </ScrollView>
  );
}

export const channelOf = ({ budId }: DeviceKey) => (budId === BudId.L ? 'lch' : 'rch');
export const kindOf = ({ typeId }: DeviceKey) => (typeId === KeyTypeId.Touch ? 'touch' : 'button');

/** The kinds of key on each bud, sensors first. Two bring the slider. */
export type KeyTypes = readonly [KeyTypeId] | readonly [KeyTypeId, KeyTypeId];

interface BudsProps {
  keyTypes: KeyTypes;
  picture: (key: DeviceKey) => GuidePicture;
  /** In place of the usual orange. */
  buttonColor?: string;
  followsTouchSetting?: boolean;
  children: (key: DeviceKey) => ReactNode;
}

/** The same for earbuds, where the user chooses a side and a kind of key. */
export function BudKeyPage({
  keyTypes,
  picture,
  buttonColor,
  followsTouchSetting,
  children,
}: BudsProps) {
  const [budId, setBudId] = useState<ChannelValue>(ChannelValue.Lch);
  const [index, setIndex] = useState(0);
  const key = { budId, typeId: keyTypes[index] ?? keyTypes[0] };
  const hasBoth = keyTypes.length > 1;
  const isTouch = key.typeId === KeyTypeId.Touch;
  return (
    <KeyPage
      tabs={{ tabValue: budId, onPress: setBudId }}
      slider={
        hasBoth ? { options: keyTypes.map(keyKindString), index, onPress: setIndex } : undefined
      }
      picture={picture(key)}
      keyName={keyTypeString(key)}
      color={hasBoth && !isTouch ? (buttonColor ?? keyColor(key.typeId)) : undefined}
      followsTouchSetting={followsTouchSetting && isTouch}
    >
      {children(key)}
    </KeyPage>
  );
}

const styles = StyleSheet.create({
  // In a third of a split screen, the list would have no height left.
  page: { height: '100%', minHeight: 330 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 10,
    paddingHorizontal: 10,
    overflow: 'hidden',
  },
  name: { justifyContent: 'center', paddingHorizontal: 20 },
  rest: { flex: 1 },
  list: { paddingHorizontal: 35, paddingBottom: 20 },
});
