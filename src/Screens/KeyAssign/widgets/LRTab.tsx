import { TabBar } from '../../../Components/TabBar';
import { testId } from '../../../Components/testId';
import { BudId } from '../../../Models/KeyTypes';

/** A tab's value serves as the id of its bud. */
export const ChannelValue = { Lch: BudId.L, Rch: BudId.R } as const;
export type ChannelValue = BudId;

export const CHANNELS = [
  { value: ChannelValue.Lch, title: 'Lch', testId: testId.keyAssignLch },
  { value: ChannelValue.Rch, title: 'Rch', testId: testId.keyAssignRch },
];

export interface LRTabProps {
  tabValue: ChannelValue;
  onPress: (value: ChannelValue) => void;
}

export const LRTab = ({ tabValue, onPress }: LRTabProps) => (
  <TabBar tabs={CHANNELS} tabValue={tabValue} onPressTab={onPress} />
);
