/*
 * Shows a sign-up in a modal, with one row for each answer. RecordSheet merges an answer with the
 * JSON in its attributes, Answer puts the label beside or above the value, and Value selects the
 * display by formTextType. Submitted values come as a list, from which each case reads the first
 * item or the texts. Nothing can be edited here.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { CommonImage } from '@/components/image/common-image';
import { useIntl } from '@/i18n/intl';
import { Icon } from '@/kit/icon/icon';
import { Video } from '@/kit/video/video';
import { storedDay } from '@/platform/china-time';
import type { SignUpFormAnswer, SignUpRecord } from '@/services/types/sign-up';
import { formatImgOssPath } from '@/utils/image-address';
import { readJson } from '@/utils/read-json';
import { createStyle, themes } from '@/utils/theme';
import { splitChoices } from './choices';
import { Rate } from './rate';

/**
 * The caller provides the footer. footerProps and onClose reach CommonModal unchanged through the
 * spread.
 */
interface RecordSheetProps extends Pick<ComponentProps<typeof CommonModal>, 'footerProps'> {
  /** The sheet is open while there is a record. */
  record?: SignUpRecord;
  onClose: () => void;
}

/** Shows the answers of a sign-up. */
export function RecordSheet({ record, ...sheet }: RecordSheetProps) {
  const { formatMessage } = useIntl();
  const answers = record?.formResult ?? [];
  // Without a record the modal stays mounted with an empty list. The attributes come last in the
  // merge, so they replace fields of the same name in the answer.
  return (
    <CommonModal
      {...sheet}
      visible={!!record}
      title={formatMessage({ id: 'coupons.recruit.form', defaultMessage: '报名信息' })}
      bodyStyle={styles.body}
    >
      {answers.map((answer, index) => (
        <Answer
          key={index}
          answer={{ ...answer, ...readJson<SignUpFormAnswer>(answer.attributes) }}
          isLast={index === answers.length - 1}
        />
      ))}
    </CommonModal>
  );
}

interface AnswerProps {
  answer: SignUpFormAnswer;
  isLast: boolean;
}

/**
 * Beside the label of 98, the value needs flex: 1 to fill the rest of the row. In a column, flex
 * would act on the height instead, so wide answers do without it.
 */
const Answer = ({ answer, isLast }: AnswerProps) => (
  <View style={[styles.answer, isWide(answer) && styles.wide, isLast && styles.last]}>
    <Text style={styles.name}>{answer.name}</Text>
    <View style={isWide(answer) ? null : styles.value}>
      <Value {...answer} />
    </View>
  </View>
);

/** Pictures and videos are below their label. */
const isWide = ({ formTextType }: SignUpFormAnswer) =>
  formTextType === 'IMAGE_UPLOADER' || formTextType === 'VIDEO_UPLOADER';

function Value({ formTextType, submitValue = [], options }: SignUpFormAnswer) {
  // Objects, such as a video's, don't belong in the texts, and neither does null, whose typeof is
  // also 'object'. Empty strings go last, after String: [''] gives no texts, but the number 0
  // stays as '0'.
  const [first] = submitValue;
  // A telephone number may come as a number.
  const texts = submitValue
    .filter(value => typeof value !== 'object')
    .map(String)
    .filter(Boolean);
  switch (formTextType) {
    case 'DATEPICKER':
      return <Text style={styles.text}>{storedDay(String(first))}</Text>;
    case 'SINGLE_SELECT':
    case 'MULTI_SELECT':
      // Lists all choices and not only the selected ones. With the options 'a;b；c' and the value
      // 'b', three marks appear and the second is checked. The texts must match exactly.
      return (
        <View style={styles.choices}>
          {splitChoices(options).map((choice, index) => (
            <Choice key={index} kind={formTextType} choice={choice} isChosen={texts.includes(choice)} />
          ))}
        </View>
      );
    case 'RATE':
      // A rating may come as text: '4.5' becomes 4.5. Missing, empty or unreadable values become
      // 0, which shows five empty stars.
      return <Rate value={Number(first) || 0} />;
    case 'IMAGE_UPLOADER':
      return (
        <View style={styles.choices}>
          {texts.map(url => (
            <CommonImage key={url} source={{ uri: url }} resizeMode="cover" style={styles.picture} />
          ))}
        </View>
      );
    case 'VIDEO_UPLOADER': {
      // Unlike a picture, a video is an object with its address in url. The fallback is for a
      // missing value, from which url couldn't be read.
      const { url } = (first || {}) as { url?: string };
      return url ? (
        <Video src={formatImgOssPath(url)} width="100%" height={180} style={styles.video} />
      ) : null;
    }
    default:
      // All other kinds of field show their first text only, which users can select to copy.
      return (
        <Text selectable style={styles.text}>
          {texts[0]}
        </Text>
      );
  }
}

interface MarkProps {
  choice: string;
  isChosen: boolean;
}

/**
 * The role for screen readers and the icon of a chosen option. The keys must match the cases in
 * Value that pass formTextType as the kind.
 */
const MARKS = {
  SINGLE_SELECT: ['radio', 'single-choice'],
  MULTI_SELECT: ['checkbox', 'multiple-choice1'],
} as const;

/** Read-only radio button or checkbox. */
const Choice = ({ kind, choice, isChosen }: MarkProps & { kind: keyof typeof MARKS }) => {
  const [role, chosen] = MARKS[kind];
  // Screen readers get the icon and the text as one element, whose state comes from aria-checked
  // because the icon has no label.
  return (
    <View
      accessible
      role={role}
      aria-checked={isChosen}
      aria-disabled
      aria-label={choice}
      style={styles.choice}
    >
      <Icon
        name={isChosen ? chosen : 'not-selected'}
        size={16}
        color={isChosen ? [themes.$primaryColor, themes.$white] : themes.$colorTextPlaceholder}
      />
      <Text style={isChosen ? styles.chosen : styles.other}>{choice}</Text>
    </View>
  );
};

const styles = createStyle({
  body: { paddingHorizontal: 16 },
  answer: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '$colorBorder',
  },
  wide: { flexDirection: 'column' },
  last: { borderBottomWidth: 0 },
  name: { text: 'quiet', width: 98 },
  value: { flex: 1 },
  text: { text: 'body' },
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 8 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  chosen: { text: 'body', flexShrink: 1 },
  other: { text: 'body', flexShrink: 1, color: '$colorTextNote' },
  picture: { width: 60, height: 60, borderRadius: 4 },
  video: { borderRadius: '$radius_sm', overflow: 'hidden' },
});
