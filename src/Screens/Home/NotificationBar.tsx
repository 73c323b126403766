import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Folding } from '../../Components/Folding';
import { useAnnouncement } from '../../Components/LiveText';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

interface Props {
  /** What it tells; the bar shows for as long as there is something. */
  notice: string | false;
  children: ReactNode;
}

/** The box of a bar above the home: a row that begins with its icon. */
export function NotificationBar({ notice, children }: Props) {
  useAnnouncement(notice);
  return (
    <Folding>
      {notice !== false && (
        <View aria-live="polite" style={styles.bar}>
          {children}
        </View>
      )}
    </Folding>
  );
}

export const barStyles = EStyleSheetWrapper.create({
  text: { flex: 1, marginLeft: 8, fontSize: 13, color: '$textPrimary' },
});

const styles = EStyleSheetWrapper.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: '$backgroundPrimary',
  },
});
