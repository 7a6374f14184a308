/*
 * Lets the member tick skills for one work experience and store them, on the card itself or by way
 * of the tag page. The ticks are kept in one state, from which the chosen names, the button and
 * the extra chip are derived. The tag page answers through broadcasts, matched by the source that
 * was passed when it was opened. Once more tags are stored or the experience changes, the card
 * asks its owner to remove it.
 */
import { useEffect, useState } from 'react'
import { Button } from '@/components/button/Button'
import { ChoiceChip } from '@/components/choice/ChoiceChip'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { Settling } from '@/components/touch/Settling'
import { hearAll } from '@/core/events/broadcastOf'
import { useSending } from '@/core/form/useSending'
import type { WorkExp } from '@/core/member/WorkExp'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { type RecommendedTag, recommendAnew } from '@/page/job/home/guide/recommendAnew'
import { openTagPage } from '@/page/job/latestWorkExp'
import { tagsChanged, tagsChosen } from '@/page/job/list/tagBroadcasts'
import { expChanged } from '@/page/person/editExperience'
import { saveSkillTags } from '@/page/person/tag/saveSkillTags'

interface Props {
  exp: WorkExp
  /** Names of skills that fit it. */
  recommended: readonly string[]
  excluded?: readonly string[]
  onMount?: () => void
  /** The job has tags now, or is another one. */
  removeCard?: () => void
  saveCallback?: () => void
}

/**
 * Sent along when the tag page opens and when tags are saved, and compared when broadcasts arrive.
 * If these differed, the card would ignore its own answers.
 */
const source = 'job_index_SelectLastestWorkExpTagCard'

const { Card, Title, Words } = makeParts(tokens => ({
  Card: view({ marginTop: 8, marginHorizontal: 12, padding: 12, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Title: text({ fontSize: 15, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Words: text({ marginTop: 2, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

const room = { marginVertical: 12 }

/** Asks for the skills of the latest job: they lead to jobs that fit better. */
export function LatestWorkExpTagCard({ exp, recommended, excluded = [], onMount, removeCard, saveCallback }: Props) {
  const page = usePageContext()
  // The function form runs once, at mount. Names that arrive later in recommended do not replace
  // the ticks made since.
  const [tags, setTags] = useState<readonly RecommendedTag[]>(() =>
    recommendAnew(
      recommended.map(name => ({ name, checked: false })),
      [],
      excluded,
    ),
  )

  // The updater form matters: the listeners are set up once, and a list captured at that time
  // would undo later ticks.
  const offer = (chosen: readonly string[]) => setTags(tags => recommendAnew(tags, chosen, excluded))
  const listen = useEffectEvent(() => {
    onMount?.()
    return hearAll(
      expChanged.hear(({ id }) => {
        // An edit of this experience may make the offered skills out of date, so the card goes.
        if (isSameId(id, exp.id)) remove()
      }),
      tagsChosen.hear(({ source: asked, tags: chosen = [] }) => {
        if (asked === source) offer(chosen)
      }),
      tagsChanged.hear(({ source: asked, increase, tags: saved = [] }) => {
        // Broadcasts reach all listeners, so those caused by another source are dropped.
        if (asked !== source) return
        // If the tags did not grow, the card stays and only takes over what is stored now.
        if (!increase) return offer(saved)
        // The owner hears of the save first and is asked to remove the card after that.
        save()
        remove()
      }),
    )
  })
  // The listeners date from the first run of the effect. Going through an effect event lets them
  // reach the callbacks of the latest render.
  const remove = useEffectEvent(() => removeCard?.())
  const save = useEffectEvent(() => saveCallback?.())
  // listen returns what hearAll gives back, which React runs as the cleanup when the card
  // unmounts. The empty list keeps it to one subscription per mount.
  useEffect(() => listen(), [])

  const chosen = tags.filter(({ checked }) => checked).map(({ name }) => name)
  const choose = useTapOnce(() => openTagPage(page, exp, { source, chosen }))
  // The tag page would take what is ticked here for stored already.
  const saving = useSending(() => saveSkillTags(exp, chosen, source, page))
  // Decides what the main button does: with no tick it opens the tag page, with one or more it
  // saves them, and the page is then reached by the 更多 chip.
  const hasChosen = chosen.length > 0
  // While a save is under way the left side is true and the tap changes nothing, so the ticks on
  // show stay those being sent. Otherwise only the tag of that name is flipped.
  const toggle = (name: string) =>
    saving.isSending || setTags(tags => tags.map(tag => (tag.name === name ? { name, checked: !tag.checked } : tag)))
  return (
    <Settling>
      <Card>
        <Title numberOfLines={1}>{`你在${exp.company || '最近的工作'}擅长什么`}</Title>
        <Words>添加技能标签，职位推荐更准</Words>
        <ChoiceChips size="s" options={tags.map(({ name }) => name)} chosen={chosen} onToggle={toggle} style={room}>
          {hasChosen ? <ChoiceChip size="s" label="更多" action="更多" onPress={choose} /> : null}
        </ChoiceChips>
        <Button
          type="button_m_block_blue_round"
          sending={saving.isSending}
          onClick={hasChosen ? () => void saving.send() : choose}
        >
          {hasChosen ? '保存' : '选择标签'}
        </Button>
      </Card>
    </Settling>
  )
}
