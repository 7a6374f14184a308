/*
 * Turns a list of recommendations into cards, each with a line of words, pictures and a button.
 * The type of an entry is looked up in a fixed table, which settles the words, the way the
 * pictures are drawn and the page that the button opens. A tap is logged first and then opens that
 * page.
 */
import { AvatarStack } from '@/components/avatar/AvatarStack'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { openRecommendCardPage } from '@/core/navigation/openers/openRecommendCardPage'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'

/**
 * The type is a plain string, so an entry may carry one that the table lacks; such an entry draws
 * nothing. It also serves as the key in the list, so a type should occur once.
 */
interface Recommended {
  type: string
  /** Addresses of pictures. */
  logo?: readonly string[]
}

/**
 * The page context is handed to open at the tap, because the table is built before there is a
 * page. The openers of the card page have no need of it and ignore it.
 */
interface Kind {
  words: string
  buttonText?: string
  open: (page: PageContextValue) => void
  /** Their pictures are those of people. */
  isPeople?: boolean
}

const from = 'register_complete'
/**
 * Works in two steps: screen('JobListPage') runs when the module loads and gives back a function,
 * which waits for the page context and opens that screen at the tap.
 */
const screen = (name: string) => (page: PageContextValue) => openSchemaThrottle(page, screenRoute(name, { from }))

/**
 * A new kind needs just an entry here. Of these, company alone names its own button text and lacks
 * isPeople, so its pictures are drawn as square logos instead of an avatar stack.
 */
const kinds = new Map<string, Kind>([
  [
    'colleague',
    { words: '你的同事也在这里', open: () => openRecommendCardPage({ type: 'work', from }), isPeople: true },
  ],
  [
    'school_mate',
    { words: '你的校友也在这里', open: () => openRecommendCardPage({ type: 'education', from }), isPeople: true },
  ],
  ['default_recommend', { words: '为你找到的人脉', open: screen('NetworkRecommendList'), isPeople: true }],
  ['recruiter', { words: '有招聘者在找你这样的人', open: screen('SeekerJobIndex'), isPeople: true }],
  ['company', { words: '这些公司正在招聘', buttonText: '看职位', open: screen('JobListPage') }],
])

const { List, Card, Words, Title, Logos, Logo } = makeParts(tokens => ({
  List: view({ gap: 12 }),
  Card: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Words: view({ flex: 1, gap: 10 }),
  Title: text({ fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: tokens['common-primary'] }),
  Logos: view({ flexDirection: 'row', gap: 6 }),
  Logo: netImage({ width: 36, height: 36, borderRadius: 6 }),
}))
/** What a newcomer finds here, by what he has told of himself. */
export const RecommendCards = ({ list }: { list: readonly Recommended[] }) => (
  <List>
    {list.map(entry => (
      <RecommendCard key={entry.type} {...entry} />
    ))}
  </List>
)

/**
 * A missing logo becomes an empty list, so both ways of drawing the pictures have something to go
 * through. The default covers undefined, not null.
 */
function RecommendCard({ type, logo = [] }: Recommended) {
  const page = usePageContext()
  const kind = kinds.get(type)
  // The hook has to run before the early return below, since hooks must be called in the same
  // order at each render. That is why kind may still be undefined here and is called with a
  // question mark.
  const jump = useTapOnce(() => {
    ping('register_recommend_card', { ping_type: 'jump', buttonType: type })
    kind?.open(page)
  })
  if (!kind) return null
  const { words, buttonText = '去看看', isPeople } = kind
  return (
    <Card>
      <Words>
        <Title>{words}</Title>
        {isPeople ? (
          <AvatarStack avatars={logo} defaultAvatar="" />
        ) : (
          <Logos>
            {logo.map((uri, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: they stay where they are, and two may be alike
              <Logo key={place} source={{ uri }} />
            ))}
          </Logos>
        )}
      </Words>
      <Button type="button_s_exact_blue_round" onClick={jump}>
        {buttonText}
      </Button>
    </Card>
  )
}
