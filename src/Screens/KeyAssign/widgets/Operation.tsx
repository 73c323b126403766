/** A trigger with all that it does, in the forms that the screens show. */

import { View } from 'react-native';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { UnbrokenText } from '../../../Components/UnbrokenText';
import { GuideIconsSvg, PrestListLockSvg, VArrowSvg } from '../../../Icons';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import type { GuideDetail, GuideOperation } from '../../../Models/KeyPatterns';
import type { Trigger } from '../../../Models/KeyTypes';
import { byPlace } from './byPlace';
import { KeyTriggerSign } from './KeyTriggerSign';
import { OperationIconTextRow } from './OperationIconTextRow';

const KeyDetailContent = ({ detail }: Pick<GuideOperation, 'detail'>) => (
  <View style={styles.details}>
    {byPlace(detail, (each) => (
      <OperationIconTextRow detail={each} showDescription isGuide />
    ))}
  </View>
);

export const GuideOperations = ({ operations }: { operations: readonly GuideOperation[] }) => (
  <View style={styles.operations}>
    {byPlace(operations, ({ trigger, detail }) => (
      <View style={styles.operation}>
        <KeyTriggerSign trigger={trigger} />
        <KeyDetailContent detail={detail} />
      </View>
    ))}
  </View>
);

interface WideProps {
  trigger: Trigger;
  details: readonly GuideDetail[];
  onPress?: () => void;
  isLock: boolean;
  isShowLockIcon?: boolean;
  testId?: string;
}

export function OperationDetailWide({
  trigger,
  details,
  onPress,
  isLock,
  isShowLockIcon,
  testId,
}: WideProps) {
  const content = (
    <View style={[styles.operation, styles.filling]}>
      <KeyTriggerSign trigger={trigger} />
      {details.length > 0 && (
        <View style={styles.details}>
          {byPlace(details, (detail) => (
            <OperationIconTextRow detail={detail} showDescription />
          ))}
        </View>
      )}
    </View>
  );
  // No disabled button: in a browser that would swallow the tap meant for a box round it.
  if (isLock && !isShowLockIcon) {
    return (
      <View style={styles.wide} testID={testId}>
        {content}
      </View>
    );
  }
  return (
    <PressableOpacity disabled={isLock} onPress={onPress} style={styles.wide} testID={testId}>
      {content}
      {isLock ? <PrestListLockSvg /> : <VArrowSvg rotate={270} />}
    </PressableOpacity>
  );
}

/** For a preview, where an icon stands for its function. */
export const OperationDetailCompact = ({ operation }: { operation: GuideOperation }) => (
  <View>
    <View style={styles.compactTrigger}>
      <KeyTriggerSign trigger={operation.trigger} size={8} />
    </View>
    <View style={styles.compactDetails}>
      {byPlace(operation.detail, (detail) => (
        <CompactDetail detail={detail} />
      ))}
    </View>
  </View>
);

function CompactDetail({ detail: { icon, text } }: { detail: GuideDetail }) {
  // An assistant's mark is the same for all that it does.
  if (icon && icon !== 'Alexa' && icon !== 'Google') {
    return (
      <View accessible role="img" aria-label={text}>
        <GuideIconsSvg type={icon} size={18} />
      </View>
    );
  }
  return (
    <View style={styles.named}>
      {icon && <GuideIconsSvg type={icon} size={18} />}
      <UnbrokenText style={styles.compactName}>{text}</UnbrokenText>
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  operations: { gap: 30 },
  operation: { gap: 15 },
  details: { gap: 10 },
  wide: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  filling: { flex: 1 },
  compactTrigger: { height: 32, justifyContent: 'center' },
  compactDetails: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    paddingBottom: 10,
  },
  named: { flexShrink: 1, flexDirection: 'row', gap: 10 },
  compactName: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: '$textPrimary' },
});
