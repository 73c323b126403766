import { Component, type ComponentRef, createContext, createRef, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  type HostInstance,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { white } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { forceDisableBackButton } from '../../Navigation/backLock';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebugError } from '../../Utils/log';
import { sceneChanges } from '../../Utils/oneTap';
import { WIDEST_APP } from '../../Utils/Platform';
import { onNativeDriver } from '../nativeDriver';
import { Pressable } from '../pressables';
import { rememberFocus, takeFocus } from './dialogFocus';

/** The id that the title inside takes: screen readers announce the dialog by it. */
export const DialogTitleId = createContext<string | undefined>(undefined);

/** For a text that is new in the dialog: screen readers begin there. */
export const DialogNews = createContext((_text: HostInstance): void => {});

/** For a content that changes by itself: a dialog on its way out keeps what it showed. */
export const DialogLeaves = createContext((): boolean => false);
let dialogs = 0;

const OPENING_MS = 200;
const CLOSING_MS = 150;

const MARGIN = 20;

interface Props {
  /** As wide as the app, less a margin, unless told otherwise. */
  width?: number;
  dialogStyle?: StyleProp<ViewStyle>;
  dismissOnTouchOutside?: boolean;
  /** From the drawing in which its owner has it closed, while the request to dismiss only follows. */
  isClosing?: boolean;
  onShown?: () => void;
  onDismissed?: () => void;
  children?: ReactNode;
}

interface State {
  isOpen: boolean;
  isLeaving: boolean;
  content: ReactNode;
}

/**
 * A card in front of everything else in its parent. While it shows, Android's back key does nothing and
 * the screens are hidden from screen readers, so a screen puts its own into a `Layer`.
 */
export class DialogView extends Component<Props, State> {
  override state: State = { isOpen: false, isLeaving: false, content: undefined };

  // Not "isMounted": that is a read-only field of the kit's own, and stays as it is.
  private isAttached = false;
  private isOpen = false;
  private waitingToOpen = 0;
  private lastStep: Promise<void> = Promise.resolve();
  private readonly progress = new Animated.Value(0);
  private readonly container = createRef<ComponentRef<typeof View>>();
  private giveFocusBack: (() => void) | undefined;
  private news: HostInstance | undefined;
  private readonly titleId = `dialog-title-${++dialogs}`;

  /** A dialog on its way out keeps what it showed, whatever its owner puts there for the next one. */
  static getDerivedStateFromProps({ children, isClosing }: Props, { isLeaving, content }: State) {
    return { content: isLeaving || isClosing ? content : children };
  }

  override componentDidMount(): void {
    this.isAttached = true;
  }

  override componentWillUnmount(): void {
    this.isAttached = false;
    forceDisableBackButton(false, this);
  }

  private leaves = (): boolean => this.state.isLeaving || this.props.isClosing === true;

  /** From the request to show until the dialog has gone. */
  isShowing = (): boolean => this.isOpen || this.waitingToOpen > 0;

  show = (onShown?: () => void): void => {
    if (!this.isAttached) return;
    this.waitingToOpen += 1;
    // Before the screens below are out of reach, which takes it from them.
    this.giveFocusBack ??= rememberFocus();
    forceDisableBackButton(true, this);
    this.inTurn(async () => {
      if (!this.isOpen) {
        this.isOpen = true;
        sceneChanges();
        this.setState({ isOpen: true });
        await this.move(1, OPENING_MS);
      }
      this.waitingToOpen -= 1;
      this.takeFocus();
      this.props.onShown?.();
      onShown?.();
    });
  };

  /** A dialog that still opens opens first. */
  dismiss = (onDismissed?: () => void): void => {
    if (!this.isAttached) return;
    if (this.isShowing()) this.setState({ isLeaving: true });
    this.inTurn(async () => {
      await this.move(0, CLOSING_MS);
      this.isOpen = false;
      const isOver = !this.isShowing();
      // Once drawn, since the same drawing brings the screens into reach again.
      this.setState({ isOpen: false, isLeaving: false }, isOver ? this.giveFocusBack : undefined);
      if (isOver) {
        this.giveFocusBack = undefined;
        forceDisableBackButton(false, this);
      }
      this.props.onDismissed?.();
      onDismissed?.();
    });
  };

  private readonly onNews = (text: HostInstance): void => {
    this.news ??= text;
    // Once it is open, and all that is new has been drawn.
    this.inTurn(async () => this.takeFocus());
  };

  private takeFocus(): void {
    takeFocus(this.container.current, this.news);
    this.news = undefined;
  }

  private inTurn(step: () => Promise<void>): void {
    this.lastStep = this.lastStep.then(step).catch(logDebugError);
  }

  /**
   * Ends by the clock: animations of an Android app stand still in the background, and an update whose
   * dialogs change there would never go on.
   */
  private move(toValue: number, duration: number): Promise<void> {
    Animated.timing(this.progress, {
      toValue,
      duration,
      easing: Easing.out(Easing.cubic),
      ...onNativeDriver,
    }).start();
    return sleep_promise(duration);
  }

  override render() {
    const { isOpen, content } = this.state;
    if (!isOpen) return null;
    const { width, dialogStyle, dismissOnTouchOutside = false } = this.props;
    const scale = this.progress.interpolate({ inputRange: [0, 1], outputRange: [0.94, 1] });
    return (
      <View
        ref={this.container}
        // On its way out it keeps every touch from its buttons, and from what lies below them.
        style={[styles.container, this.leaves() && styles.leaving]}
        role="dialog"
        aria-labelledby={this.titleId}
        aria-modal
        accessibilityViewIsModal
      >
        <Animated.View style={[styles.scrim, { opacity: this.progress }]}>
          <Pressable
            style={StyleSheet.absoluteFill}
            accessible={false}
            tabIndex={-1}
            onPress={() => dismissOnTouchOutside && this.dismiss()}
          />
        </Animated.View>
        <Animated.View
          style={[
            styles.card,
            width !== undefined && { width },
            dialogStyle,
            { opacity: this.progress, transform: [{ scale }] },
          ]}
        >
          <ScrollView
            style={styles.scroll}
            contentContainerStyle={styles.content}
            alwaysBounceVertical={false}
            keyboardShouldPersistTaps="handled"
          >
            <DialogLeaves value={this.leaves}>
              <DialogNews value={this.onNews}>
                <DialogTitleId value={this.titleId}>{content}</DialogTitleId>
              </DialogNews>
            </DialogLeaves>
          </ScrollView>
        </Animated.View>
      </View>
    );
  }
}

const styles = EStyleSheetWrapper.create({
  container: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    zIndex: 255,
    justifyContent: 'center',
    paddingHorizontal: MARGIN,
  },
  leaving: { pointerEvents: 'box-only' },
  scrim: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: WIDEST_APP - 2 * MARGIN,
    maxHeight: '90%',
    borderRadius: 5,
    backgroundColor: white,
    overflow: 'hidden',
  },
  // As high as the content while that fits, so that buttons stay in reach on small phones.
  scroll: { flexGrow: 0 },
  content: { alignItems: 'center', paddingHorizontal: 20, paddingVertical: 24 },
});
