import { Text, View } from 'react-native';
import { createStyle } from '@/utils/theme';

export interface TimeLineEntry {
  title?: string;
  text?: string;
  time?: string;
}

interface TimeLineProps {
  entries: TimeLineEntry[];
  /** Prints past entries in grey. */
  dimsPast?: boolean;
}

/** History, latest entry first: `<TimeLine entries={[{ title: '已签收', time: '2026-12-24 10:15:00' }]} />`. */
export const TimeLine = ({ entries, dimsPast = true }: TimeLineProps) => (
  <View>
    {entries.map(({ title, text, time }, index) => {
      const isCurrent = index === 0;
      const look = !isCurrent && dimsPast && styles.quiet;
      return (
        <View key={index} style={styles.entry}>
          <View style={styles.marks}>
            {isCurrent ? null : <View style={styles.above} />}
            <View style={isCurrent ? styles.now : styles.past}>
              {isCurrent ? <View style={styles.core} /> : null}
            </View>
            {index < entries.length - 1 ? <View style={styles.below} /> : null}
          </View>
          <View style={styles.words}>
            {title ? <Text style={[styles.title, look]}>{title}</Text> : null}
            {text ? <Text style={[styles.text, look]}>{text}</Text> : null}
            {time ? <Text style={styles.time}>{time}</Text> : null}
          </View>
        </View>
      );
    })}
  </View>
);

const line = { width: 1, backgroundColor: '$colorBorder' } as const;

const styles = createStyle({
  entry: { flexDirection: 'row', gap: 10 },
  marks: { alignItems: 'center', width: 16 },
  above: { ...line, height: 6 },
  below: { ...line, flex: 1 },
  now: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    marginTop: 3,
    borderRadius: 8,
    backgroundColor: 'rgba(198, 47, 46, 0.2)',
  },
  core: { width: 8, height: 8, borderRadius: 4, backgroundColor: '$red' },
  past: { width: 8, height: 8, borderRadius: 4, backgroundColor: '$colorBorder' },
  words: { flex: 1, gap: 2, paddingBottom: 20 },
  title: { text: 'heading' },
  text: { text: 'body' },
  quiet: { color: '$colorTextNote' },
  time: { text: 'hint' },
});
