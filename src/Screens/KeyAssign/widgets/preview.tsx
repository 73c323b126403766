/** What the previews of a pattern are made of: both buds side by side. */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { isDark } from '../../../Logics/Theme/Theme';
import { LocalImages } from '../../../Utils/LocalImages';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { KeyLine } from './KeyLine';

export function KeyImages() {
  const images = useConnectedDevice()?.modelInfo.supportFeatures.keyAssignImages ?? [];
  return (
    <Panes>
      {images.map(([light, dark]) => {
        const name = isDark() ? dark : light;
        return (
          name && (
            <Image
              key={light}
              source={LocalImages[name]}
              resizeMode="contain"
              style={styles.image}
            />
          )
        );
      })}
    </Panes>
  );
}

export const Panes = ({ children }: { children: ReactNode }) => (
  <View style={styles.panes}>{children}</View>
);

export const Pane = ({
  keyName,
  color,
  children,
}: {
  keyName: string;
  color?: string;
  children: ReactNode;
}) => (
  <View style={styles.pane}>
    <KeyLine name={keyName} color={color} style={styles.name} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  panes: { flexDirection: 'row', paddingHorizontal: 12 },
  image: { flex: 1, height: 140 },
  pane: { flex: 1, paddingHorizontal: 12 },
  name: { marginTop: 10, marginRight: -12 },
});
