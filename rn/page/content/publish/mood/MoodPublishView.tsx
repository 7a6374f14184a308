/*
 * Draws the form for a mood: a title row, a field for the words and the grid of moods to choose
 * from. It keeps no state: the draft comes in as a prop, and typing or choosing goes out through
 * onChange, whose result returns with the next render. Choosing is the one step with logic,
 * because it may fill in the title as well.
 */
import { ScrollView, TextInput } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { MoodGrid } from '@/page/content/publish/mood/MoodGrid'
import type { Mood } from '@/page/content/publish/mood/moodApi'

export interface MoodDraft {
  mood?: Mood
  /** What the mood is called, until the member says it better. */
  title: string
  text: string
}

interface Props {
  moods?: readonly Mood[]
  draft: MoodDraft
  /**
   * Takes just the fields that changed; the owner of the draft has to merge them into the rest.
   */
  onChange: (change: Partial<MoodDraft>) => void
}

const { Body, Card, TitleRow, Ground, Picture, Title, Words } = makeParts(tokens => ({
  Body: part(ScrollView, { flex: 1 }),
  Card: view({ marginBottom: 12, padding: 16, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
  // It is there before there is a mood: the moods below must not move under a finger.
  TitleRow: view({
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: tokens['common-border'],
  }),
  Ground: view({ marginRight: 8, width: 32, height: 32, borderRadius: 16, backgroundColor: tokens['tag-gray-bg'] }),
  Picture: image({ width: 32, height: 32 }),
  Title: part(TextInput, {
    flex: 1,
    minWidth: 0,
    padding: 0,
    fontSize: 16,
    fontWeight: 'bold',
    color: tokens['common-primary'],
  }),
  Words: part(TextInput, {
    minHeight: 96,
    padding: 0,
    fontSize: 16,
    lineHeight: 24,
    textAlignVertical: 'top',
    color: tokens['common-primary'],
  }),
}))

/**
 * Kept outside the component, so that each render passes the same object.
 */
const content = { padding: 12 }

/** Writes a mood. Its title comes with the choice of one. */
export function MoodPublishView({ moods, draft, onChange }: Props) {
  const placeholderTextColor = useTheme().tokens['common-tertiary']
  const { mood, title, text } = draft

  // A title counts as the member's own once it differs from the name of the mood chosen before, so
  // the old mood must be compared before it is replaced. With 平静 chosen and the title still 平静,
  // choosing 开心 makes the title 开心; had it been edited to 很平静, it would stay. A title that was
  // emptied by hand differs too and stays empty. Before the first choice both sides are empty, so
  // the first mood brings its name.
  const choose = (next: Mood) => {
    const isOwnTitle = title !== (mood?.brief_title ?? '')
    onChange({ mood: next, title: isOwnTitle ? title : (next.brief_title ?? '') })
  }
  return (
    <Body contentContainerStyle={content} keyboardShouldPersistTaps="handled">
      <Card>
        <TitleRow>
          <Ground>{mood ? <Picture source={{ uri: mood.url }} /> : null}</Ground>
          <Title
            value={title}
            onChangeText={title => onChange({ title })}
            editable={Boolean(mood)}
            maxLength={30}
            placeholder={mood ? '一句话说说此刻' : '先选一个心情'}
            placeholderTextColor={placeholderTextColor}
            accessibilityLabel="标题"
          />
        </TitleRow>
        <Words
          multiline
          value={text}
          onChangeText={text => onChange({ text })}
          placeholder="今天过得怎么样？好友会看到"
          placeholderTextColor={placeholderTextColor}
          accessibilityLabel="心情"
        />
      </Card>
      <Card>
        <MoodGrid moods={moods} selected={mood} onSelect={choose} />
      </Card>
    </Body>
  )
}
