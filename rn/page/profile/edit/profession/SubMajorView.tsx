/*
 * Draws two screens around finer directions: one on which a direction is chosen and confirmed, and
 * one that lists earlier choices and leads on to open positions. Neither keeps state: tags, choice
 * and handlers come in as props, and taps go back out through onChoose and onSubmit, so the owner
 * must pass new props before a tap shows. In both, the button stands outside the ScrollView and
 * stays in reach however long the content grows.
 */
import { ScrollView } from 'react-native'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { Button } from '@/components/button/Button'
import { ChoiceChip } from '@/components/choice/ChoiceChip'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { EditedJob } from '@/page/profile/edit/profession/subMajorRoute'
import { keyOf, type SubMajorTag } from '@/page/profile/edit/profession/subMajorTags'
import { TagsA } from '@/page/profile/edit/profession/TagsA'

interface Props {
  title: string
  /**
   * Drawn beside the job, so it has no effect while company or position is missing.
   */
  avatar?: string
  /**
   * Company and position appear together or not at all: one without the other would leave half a
   * line around the dot.
   */
  job: EditedJob
  tags?: readonly SubMajorTag[]
  /**
   * Matched with tags by keyOf, so these need not be the same objects.
   */
  chosen: readonly SubMajorTag[]
  canSubmit: boolean
  isSending: boolean
  onChoose: (tag: SubMajorTag) => void
  onSubmit: () => void
}

const { Title, Job, JobText, Room, Foot, Subtitle, Head, Divider, Label, Chosen } = makeParts((tokens, isDark) => ({
  Title: text({ fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: tokens['common-primary'] }),
  Job: view({ flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 }),
  JobText: text({ flex: 1, fontSize: 14, color: tokens['common-secondary'] }),
  Room: view({ marginTop: 24 }),
  Foot: view({ paddingHorizontal: 16, paddingTop: 12, paddingBottom: 24 }),
  Head: view({ alignItems: 'center', gap: 8, paddingVertical: 24 }),
  Subtitle: text({ fontSize: 14, lineHeight: 20, textAlign: 'center', color: tokens['common-secondary'] }),
  Divider: view({ height: 0.5, backgroundColor: isDark ? tokens['common-border'] : '#EEEEEE' }),
  Chosen: view({ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 }),
  Label: text({ marginVertical: 20, fontSize: 14, textAlign: 'center', color: tokens['common-secondary'] }),
}))

/**
 * "as const" keeps '100%' a literal type instead of widening it to string, which style types for
 * sizes may refuse.
 */
const wide = { width: '100%', height: 52, borderRadius: 6 } as const
/**
 * Used as contentContainerStyle, so the padding scrolls along with the content and does not narrow
 * the scrolling area itself.
 */
const inset = { paddingHorizontal: 16, paddingVertical: 12 }

/** The choice of a finer direction. */
export const SubMajorView = ({ title, avatar, job: { company, position }, tags, chosen, ...view }: Props) => (
  <>
    <ScrollView contentContainerStyle={inset}>
      <Title>{title}</Title>
      {company && position ? (
        <Job>
          <ContactAvatar contact={{ avatar }} hideMemberIcon style={{ width: 28, height: 28, borderRadius: 14 }} />
          <JobText numberOfLines={1}>{`${company}·${position}`}</JobText>
        </Job>
      ) : null}
      <Room>
        <TagsA tags={tags} chosen={chosen} onChoose={view.onChoose} />
      </Room>
    </ScrollView>
    <Foot>
      <Button
        type="button_xl_block_blue_round"
        style={wide}
        disabled={!view.canSubmit}
        sending={view.isSending}
        onClick={view.onSubmit}
      >
        确定
      </Button>
    </Foot>
  </>
)

/** What was chosen before, on the way to open positions. */
export const AddedSubMajors = ({ tags, onSubmit }: { tags: readonly SubMajorTag[]; onSubmit: () => void }) => (
  <>
    <ScrollView contentContainerStyle={inset}>
      <Head>
        <Title>已添加擅长的方向</Title>
        <Subtitle>当有合适的职位时，你将更有机会脱颖而出！</Subtitle>
      </Head>
      <Divider />
      <Label>已选择：</Label>
      <Chosen>
        {tags.map(tag => (
          <ChoiceChip key={keyOf(tag)} onPage label={tag.tag_name} />
        ))}
      </Chosen>
    </ScrollView>
    <Foot>
      <Button type="button_xl_block_blue_round" style={wide} onClick={onSubmit}>
        查看该公司在招职位
      </Button>
    </Foot>
  </>
)
