import type { GuideOperation } from '../../../Models/KeyPatterns';
import { KeyObjectBox } from './boxes';
import { byPlace } from './byPlace';
import { OperationDetailWide } from './Operation';

interface Props {
  operations: readonly GuideOperation[];
  isShowLockIcon?: boolean;
}

/** Rows of a key's list that lead nowhere. */
export const LockedOperations = ({ operations, isShowLockIcon }: Props) =>
  byPlace(operations, ({ trigger, detail }) => (
    <KeyObjectBox>
      <OperationDetailWide
        trigger={trigger}
        details={detail}
        isLock
        isShowLockIcon={isShowLockIcon}
      />
    </KeyObjectBox>
  ));
