import { StyleSheet, View } from 'react-native';
import { Text } from '../../../Components/Text';
import { type Trigger, TriggerType } from '../../../Models/KeyTypes';

const GREY = '#9a9a9a';

/** Dots for presses, a bar for a hold, and the same in figures. */
export function KeyTriggerSign({ trigger, size = 12 }: { trigger: Trigger; size?: number }) {
  const { type, times } = trigger;
  const isClick = type === TriggerType.click;
  const mark = { height: size, borderRadius: size / 2, backgroundColor: GREY };
  return (
    <View style={styles.row}>
      {isClick ? (
        [...Array(times).keys()].map((press) => (
          <View key={press} style={[mark, { width: size, marginRight: (size * 2) / 3 }]} />
        ))
      ) : (
        <View style={[mark, { width: ((size * 5) / 3) * times }]} />
      )}
      <Text style={[styles.figures, { marginLeft: size }]}>
        {isClick ? `× ${times}` : `${times} sec`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  figures: { fontSize: 14, color: GREY },
});
