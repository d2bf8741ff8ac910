/*
 * Lets the user drag a knob that moves a puzzle piece over a picture, and has the service check
 * where it was dropped. `phase` leads through the process: ready, moving, checking, then passed or
 * failed. A pass hands the token to the caller after a short delay; a failure loads another
 * puzzle, slides the piece back and returns to ready. The knob, the piece and the trail follow the
 * same animated `offset`, while `drag` keeps the plain number that is sent.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, Easing, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Modal } from '@/kit/modal/modal';
import { usePersistFn } from '@/platform/use-persist-fn';
import { checkSlidingCaptcha, getSlidingCaptcha } from '@/services/login';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { createStyle, themes } from '@/utils/theme';
import { Icon, type IconName } from '../icon/icon';
import { IconButton } from '../icon/icon-button';
import { PureImage } from '../image/pure-image';

/** Maximum distance that the piece can slide, in pixels. */
const MAX_DISTANCE = 200;

/**
 * Shared by dragging and checking, so the colours don't change on release. Only the arrow gives
 * way to a spinner.
 */
const MOVING = { icon: 'youjiantou', iconColor: themes.$white, color: themes.$primaryColor } as const;
/**
 * The keys are also the type of `phase`, so a new phase needs an entry here.
 */
const LOOKS = {
  ready: { icon: 'youjiantou', iconColor: '#5C6167', color: themes.$white },
  moving: MOVING,
  checking: MOVING,
  passed: { icon: 'checkmark', iconColor: themes.$white, color: '#52ccba' },
  failed: { icon: 'cross', iconColor: themes.$white, color: '#f57a7a' },
} satisfies Record<string, { icon: IconName; iconColor: string; color: string }>;

/**
 * Has texts only for the two phases that show the band over the picture.
 */
const OUTCOMES = {
  passed: { id: 'app.captcha.passed', defaultMessage: '验证通过' },
  failed: { id: 'app.captcha.failed', defaultMessage: '请重新滑动进行验证' },
} as const;

/** Converts a base64 picture to a source. The back end may send it with line breaks and without a prefix. */
function readPicture(picture = '') {
  // Line breaks go first, so that they don't end up in the URI.
  const text = picture.replace(/[\r\n]/g, '');
  // Base64 contains no colon, so a word followed by one means that the text already has a scheme.
  // "data:image/png;base64,abc" stays as it is, while "abc" gets the prefix.
  return { uri: /^\w+:/.test(text) ? text : `data:image/png;base64,${text}` };
}

interface PuzzleProps {
  /** Called when the user closes the dialog, or if the puzzle can't be loaded. */
  onClose: () => void;
  /** Called with the token of the solved puzzle. */
  passCallBack: (token: string) => void;
}

/** Dialog with a sliding puzzle that keeps robots out. */
export function SliderCaptcha({ visible, ...props }: PuzzleProps & { visible: boolean }) {
  return (
    <Modal visible={visible} onClose={props.onClose} style={styles.card}>
      <Puzzle {...props} />
    </Modal>
  );
}

function Puzzle({ onClose, passCallBack }: PuzzleProps) {
  const { formatMessage } = useIntl();
  const { answer: puzzle, loading, error, ask: load } = useLatestAnswer(getSlidingCaptcha);
  const { answer: proof, ask: check } = useLatestAnswer(checkSlidingCaptcha);
  const [phase, setPhase] = useState<keyof typeof LOOKS>('ready');
  const [offset] = useState(() => new Animated.Value(0));
  // Kept in a ref because a change needs no render: `offset` moves the views by itself.
  const drag = useRef({ from: 0, distance: 0 });

  // The effects below call these without listing them as dependencies, so a parent that passes new
  // functions doesn't restart the timer.
  const close = usePersistFn(onClose);
  const pass = usePersistFn(passCallBack);
  useEffect(() => {
    load({});
  }, [load]);
  useEffect(() => {
    if (error) close();
  }, [error]);
  // Needs the token as well as the phase, since the caller gets nothing else from the puzzle.
  useEffect(() => {
    if (phase !== 'passed' || !proof?.token) return;
    // Lets the user see the success message first.
    const timer = setTimeout(() => pass(proof.token ?? ''), 700);
    // Closing the dialog within the 700 ms must not report a pass afterwards if the puzzle is
    // unmounted.
    return () => clearTimeout(timer);
  }, [phase, proof]);

  // Used after a failed check, by the refresh button and when the system takes the touch away.
  async function startOver() {
    // Runs without the native driver, which can't animate layout properties such as `left` and
    // `width`.
    const slideBack = Animated.timing(offset, {
      toValue: 0,
      delay: 200,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    // Waits for both, whichever is slower. Until then the phase doesn't become ready, so after a
    // failure its message stays visible.
    await Promise.all([load({}), new Promise(resolve => slideBack.start(resolve))]);
    // A tap without movement never sets the distance. Without this reset it would send the one
    // from the previous puzzle.
    drag.current.distance = 0;
    setPhase('ready');
  }
  async function release() {
    if (!puzzle) return;
    // Set before the request, so that the knob, the refresh button and the close button don't
    // react during the check.
    setPhase('checking');
    const { locationY = 0, token } = puzzle;
    // Page coordinates can be fractional, so 87.4 is sent as 87. `locationY` and `token` go back
    // as they came with the puzzle.
    const answer = await check({ locationX: Math.round(drag.current.distance), locationY, token });
    // An answer without a token counts as a failure, and so does no answer at all.
    setPhase(answer?.token ? 'passed' : 'failed');
    if (!answer?.token) startOver();
  }

  const { icon, iconColor, color } = LOOKS[phase];
  return (
    <>
      <View style={styles.picture}>
        {puzzle ? (
          <>
            <PureImage source={readPicture(puzzle.srcImage)} style={styles.scene} />
            <Animated.View style={[styles.piece, { top: puzzle.locationY ?? 0, left: offset }]}>
              <PureImage source={readPicture(puzzle.markImage)} style={styles.scene} />
            </Animated.View>
          </>
        ) : (
          <ActivityIndicator color={themes.$primaryColor} />
        )}
        <View style={styles.buttons}>
          <IconButton
            icon="refresh"
            size={14}
            label={formatMessage({ id: 'app.captcha.another', defaultMessage: '换一张图片' })}
            onPress={() => phase === 'ready' && startOver()}
            style={styles.button}
            iconStyle={styles.buttonIcon}
          />
          <IconButton
            icon="cross"
            size={12}
            label={formatMessage({ id: 'common.modal.closeBtn', defaultMessage: '关闭' })}
            onPress={() => phase !== 'checking' && onClose()}
            style={styles.button}
            iconStyle={styles.buttonIcon}
          />
        </View>
        {phase === 'passed' || phase === 'failed' ? (
          <FormattedMessage
            {...OUTCOMES[phase]}
            accessibilityLiveRegion="polite"
            style={[styles.band, { backgroundColor: color }]}
          />
        ) : null}
      </View>

      <View style={styles.track}>
        {phase === 'ready' ? (
          <FormattedMessage
            id="app.captcha.hint"
            defaultMessage="向右滑动左侧箭头填充拼图"
            maxFontSizeMultiplier={1.6}
            style={styles.hint}
          />
        ) : (
          <Animated.View style={[styles.trail, { width: offset, backgroundColor: color }]} />
        )}
        <Animated.View
          accessible
          role="slider"
          aria-label={formatMessage({ id: 'app.captcha.hint', defaultMessage: '向右滑动左侧箭头填充拼图' })}
          onStartShouldSetResponder={() => !!puzzle && !loading && (phase === 'ready' || phase === 'moving')}
          onResponderTerminationRequest={() => false}
          onResponderGrant={({ nativeEvent }) => {
            // The distance is measured from where the finger lands, so it doesn't matter which
            // part of the knob is touched.
            drag.current.from = nativeEvent.pageX;
            setPhase('moving');
          }}
          onResponderMove={({ nativeEvent }) => {
            // Limits the distance to 0 to 200. After a start at 60, a finger at 95 gives 35, one
            // at 40 gives 0 and one at 300 gives 200.
            const distance = Math.min(MAX_DISTANCE, Math.max(0, nativeEvent.pageX - drag.current.from));
            drag.current.distance = distance;
            offset.setValue(distance);
          }}
          onResponderRelease={release}
          onResponderTerminate={startOver}
          style={[styles.knob, { left: offset, backgroundColor: color }]}
        >
          {phase === 'checking' ? (
            <ActivityIndicator size="small" color={iconColor} />
          ) : (
            <Icon type={icon} size="xs" color={iconColor} />
          )}
        </Animated.View>
      </View>
    </>
  );
}

/**
 * Some sizes depend on each other. The knob and the piece are both 50 wide, so they stay aligned
 * at the same offset. The card leaves 324 − 2 × 12 = 300 for the picture, and at the maximum
 * distance the piece ends at 250. The track's height of 45 minus its two borders gives the knob's
 * 43.
 */
const styles = createStyle({
  card: { width: 324, padding: 12, borderRadius: 12, backgroundColor: '$white' },
  picture: {
    height: 150,
    justifyContent: 'center',
    borderRadius: '$radius_sm',
    backgroundColor: '$lightGrayBg',
    overflow: 'hidden',
  },
  scene: { width: '100%', height: '100%' },
  piece: { position: 'absolute', width: 50, height: 50 },
  buttons: { position: 'absolute', top: 6, right: 6, flexDirection: 'row', gap: 8 },
  button: { width: 28, height: 28, borderRadius: 14, backgroundColor: '$shade' },
  buttonIcon: { color: '$white' },
  band: {
    text: 'small',
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    color: '$white',
    lineHeight: 26,
    textAlign: 'center',
  },
  track: {
    height: 45,
    justifyContent: 'center',
    marginTop: 4,
    borderWidth: 1,
    borderColor: '$colorBorder',
    borderRadius: '$radius_sm',
    backgroundColor: '$panelBackground',
    overflow: 'hidden',
  },
  trail: { position: 'absolute', top: 0, bottom: 0, left: 0, opacity: 0.2 },
  hint: { text: 'note', marginLeft: 50, textAlign: 'center' },
  knob: {
    position: 'absolute',
    width: 50,
    height: 43,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 0 6px rgba(15, 32, 99, 0.2)',
    touchAction: 'none',
    cursor: 'pointer',
  },
});
