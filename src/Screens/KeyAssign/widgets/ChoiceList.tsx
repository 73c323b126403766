import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Folding } from '../../../Components/Folding';
import { Pressable } from '../../../Components/pressables';
import { ScrollPage } from '../../../Components/ScrollPage';
import { pressBySpace } from '../../../Components/spaceKey';
import { Text } from '../../../Components/Text';
import { VArrowSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { Page } from '../../Base/Page';
import { KeyLine } from './KeyLine';

/** The screen round one such list for each key. */
export const ChoicePage = ({ children }: { children: ReactNode }) => (
  <Page title={messages.OP_42}>
    <Text style={styles.heading}>{messages.ME_167}</Text>
    <ScrollPage>{children}</ScrollPage>
  </Page>
);

interface Props {
  keyName: string;
  choices: readonly { id: number; content: ReactNode; below?: ReactNode }[];
  chosen: number;
  onSelect: (id: number) => void;
}

/** The functions that one key can take. Closed, it shows only the chosen one. */
export function ChoiceList({ keyName, choices, chosen, onSelect }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => setIsOpen(!isOpen);
  const press = (id: number) => {
    if (!isOpen) toggle();
    else if (id !== chosen) onSelect(id);
  };

  return (
    <View style={styles.list}>
      <PressableOpacity aria-expanded={isOpen} onPress={toggle} style={styles.head}>
        <KeyLine name={keyName} style={styles.name} />
        {!isOpen && <Text style={styles.set}>{messages.BU_17}</Text>}
        <VArrowSvg rotate={isOpen ? 180 : 0} />
      </PressableOpacity>
      {choices.map(({ id, content, below }) => (
        <Folding key={id}>
          {(isOpen || id === chosen) && (
            <>
              <Pressable
                role="radio"
                aria-checked={id === chosen}
                {...pressBySpace(() => press(id))}
                onPress={() => press(id)}
                style={[styles.choice, id !== chosen && styles.other]}
              >
                {content}
                {id === chosen && <Text style={styles.mark}>{messages.OP_43_02}</Text>}
              </Pressable>
              {below}
            </>
          )}
        </Folding>
      ))}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  heading: {
    marginVertical: 30,
    marginHorizontal: 20,
    fontSize: 14,
    textAlign: 'center',
    color: '$textSecondary',
  },
  list: { paddingHorizontal: 20, paddingBottom: 20 },
  head: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flex: 1 },
  set: { fontSize: 14, color: '$textPrimary' },
  choice: {
    marginTop: 6,
    marginBottom: 8,
    padding: 15,
    paddingTop: 24,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: '$componentPrimary',
  },
  other: { opacity: 0.5 },
  // Out of the flow: the boxes keep their places when the mark moves.
  mark: { position: 'absolute', top: 8, right: 12, fontSize: 12, color: '$textSecondary' },
});
