import { useState } from 'react';
import { messages } from '../../../Localization/messages';
import type { KeyAssignPattern } from '../../../Models/KeyPatterns';
import {
  Nek1Patterns,
  Nek2Patterns,
  Opa1Patterns,
  plusMinusName,
  Wdn1Patterns,
} from '../../../Models/keyTables/fixedKeys';
import { KeyPage } from '../widgets/KeyPage';
import { ChannelValue } from '../widgets/LRTab';
import { KeyOperationView } from './KeyOperationView';

const pictureOf = (index: number) => (index === 0 ? 'multi' : 'plusminus');

interface Props {
  model: 'nek1' | 'opa1' | 'nek2';
  patterns: readonly KeyAssignPattern[];
}

function FixedGuide({ model, patterns }: Props) {
  const [index, setIndex] = useState(0);
  const key = patterns[0]?.[index];
  return (
    <KeyPage
      slider={{ options: [messages.GU_FUNCTION_BUTTON, plusMinusName()], index, onPress: setIndex }}
      picture={`${model}_guide_${pictureOf(index)}`}
      keyName={key?.keyName ?? ''}
    >
      <KeyOperationView pattern={key} />
    </KeyPage>
  );
}

export const Nek1Guide = () => <FixedGuide model="nek1" patterns={Nek1Patterns} />;
export const Opa1Guide = () => <FixedGuide model="opa1" patterns={Opa1Patterns} />;
export const Nek2Guide = () => <FixedGuide model="nek2" patterns={Nek2Patterns} />;

/** Its two keys lie on the two sides. */
export function Wdn1Guide() {
  const [side, setSide] = useState<ChannelValue>(ChannelValue.Lch);
  const key = Wdn1Patterns[0]?.[side];
  return (
    <KeyPage
      tabs={{ tabValue: side, onPress: setSide }}
      picture={`wdn1_guide_${pictureOf(side)}`}
      pictureSize={190}
      keyName={key?.keyName ?? ''}
    >
      <KeyOperationView pattern={key} />
    </KeyPage>
  );
}
