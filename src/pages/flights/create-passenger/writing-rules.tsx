/*
 * Offers the writing rules for names and for document numbers, each behind its own trigger.
 * `useRules` looks up the text in `RULES`, keeps whether the sheet is open, and returns the title,
 * the function that opens the sheet and the sheet itself. `NameRules` and `DocumentRules` have to
 * render that sheet beside their trigger, since otherwise `open` would change the state but show
 * nothing.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { PelsaCommonModal } from '@/components/flight/pelsa-common-modal';
import { IconButton } from '@/components/icon/icon-button';
import { HtmlContentView } from '@/components/rich-text/html-content-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

/**
 * The texts are HTML for `HtmlContentView`, so translations have to be HTML too. The keys are the
 * kinds that `useRules` accepts.
 */
const RULES = {
  name: {
    title: { id: 'flights.nameRules.title', defaultMessage: '姓名填写规范' },
    text: {
      id: 'flights.nameRules.text',
      defaultMessage:
        '<p>请填写乘机证件上的姓名。</p><h4>中文姓名</h4><ul><li>持护照乘机时，护照上须有中文姓名。</li><li>姓名中含有生僻字时，可从该字起用拼音代替。</li><li>姓名中间的分隔点可以省略。</li><li>国内航班不接受香港、澳门、台湾地区护照。</li></ul><h4>英文姓名</h4><p>请按证件填写英文字母，中间不加空格。</p><p>因姓名填写错误或证件无效造成的损失由购票人承担。</p>',
    },
  },
  document: {
    title: { id: 'flights.documentRules.title', defaultMessage: '证件号填写规范' },
    text: {
      id: 'flights.documentRules.text',
      defaultMessage:
        '<h4>成人（12周岁及以上）</h4><p>身份证、护照、港澳居民来往内地通行证、台湾居民来往大陆通行证、港澳台居民居住证、军官证、士官证等有效证件。</p><h4>儿童（2周岁至12周岁）</h4><p>身份证、户口簿、护照等有效证件。</p><h4>婴儿（14天至2周岁）</h4><p>出生医学证明、户口簿、身份证等有效证件。</p><p>证件须在乘机当日有效，因证件无效造成的损失由购票人承担。香港、澳门、台湾地区签发的护照和身份证不能用于内地航班，请使用通行证或居住证。内地居民往来港澳、台湾通行证不能用于乘机。</p>',
    },
  },
} as const;

/** Returns the sheet with the rules for names or documents, and a function that opens it. */
function useRules(kind: keyof typeof RULES) {
  const { formatMessage } = useIntl();
  // Belongs to one use of the hook, so opening the rules for names leaves those for documents
  // closed.
  const [isOpen, setIsOpen] = useState(false);
  const title = formatMessage(RULES[kind].title);
  return {
    title,
    open: () => setIsOpen(true),
    sheet: (
      <PelsaCommonModal visible={isOpen} title={title} closeable onClose={() => setIsOpen(false)}>
        <HtmlContentView source={{ html: formatMessage(RULES[kind].text) }} style={styles.rules} />
      </PelsaCommonModal>
    ),
  };
}

/** A hint with a link to the rules for names. */
export function NameRules() {
  const { title, open, sheet } = useRules('name');
  return (
    <>
      <PressArea hitSlop={4} onPress={open} style={styles.hint}>
        <Text style={styles.hintText}>
          <FormattedMessage
            id="flights.nameRules.hint"
            defaultMessage="姓名需与乘机证件保持一致, 如果乘机人姓名中包含生僻字、繁体字或姓名过长,请仔细阅读"
          />{' '}
          <Text style={styles.link}>{title}</Text>
        </Text>
      </PressArea>
      {sheet}
    </>
  );
}

/** The help button beside the document number. */
export function DocumentRules() {
  // The title is both the label of the icon button and the heading of the sheet.
  const { title, open, sheet } = useRules('document');
  return (
    <>
      <IconButton
        icon="icon-wenhao-xianxingyuankuang"
        label={title}
        onPress={open}
        style={styles.question}
        iconStyle={styles.questionIcon}
      />
      {sheet}
    </>
  );
}

/**
 * The negative margins let the help button keep its height of 32 while adding only 32 - 6 - 6 = 20
 * to the row.
 */
const styles = createStyle({
  hint: { marginTop: 8 },
  rules: { marginHorizontal: 16, marginBottom: 16 },
  hintText: { text: 'hint' },
  link: { color: '$primaryColor', fontWeight: '600' },
  question: { width: 32, height: 32, marginVertical: -6, marginRight: -7 },
  questionIcon: { color: '$colorTextNote' },
});
