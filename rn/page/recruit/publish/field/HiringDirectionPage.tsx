/*
 * Lets the recruiter pick one direction and a few keywords, and hands them back to the form that
 * opened the page; nothing is saved on the server here. The directions load first, then the
 * keywords once a direction is active. The form state holds what was changed by hand, while the
 * keywords shown are worked out anew on each render from that state, the loaded tags and the
 * position's earlier words. Saving passes the result to `answer`, which sends it to the waiting
 * form and closes the page.
 */
import { useState } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { OneLineInputSheet } from '@/components/overlay/OneLineInputSheet'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { ifIphoneX } from '@/core/device/screen'
import { useForm } from '@/core/form/useForm'
import { useLeave } from '@/core/form/useLeave'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { useFieldPage } from '@/page/recruit/publish/data/fieldPages'
import type { JobParams } from '@/page/recruit/publish/data/jobParams'
import { getDirection, getMajorNewLv2 } from '@/page/recruit/publish/data/publishApi'
import { arrangeKeywords, mostKeywords, splitWords } from '@/page/recruit/publish/field/directionKeywords'
import { KeywordSection, MajorSection } from '@/page/recruit/publish/field/directionSections'

const { Scroll, Heading, Foot } = makeParts(tokens => ({
  Scroll: scrollView({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Heading: text({ fontSize: 24, fontWeight: '600', lineHeight: 34, color: tokens['common-primary'] }),
  Foot: view({
    paddingTop: 8,
    paddingBottom: ifIphoneX(34, 16),
    backgroundColor: tokens['bg-card'],
  }),
}))

interface Values {
  /** The code of the chosen direction. */
  activeMajor?: string
  /** As chosen by hand; until then as the position and the server have it. */
  keywords?: readonly string[]
  stags: readonly string[]
}

const addSettings = { title: '添加关键词', placeholder: '最多10个字', maxLength: 10, emptySubmitEnable: true }

/** Which direction of the position's function is hired first, and up to three words for it. */
export default function HiringDirectionPage() {
  const { auth_info } = usePageContext()
  const { fields, ejid, allowEdit, answer } = useFieldPage()
  const { major_code_lv1, major_new, major_keywords } = fields
  // The first code that is there counts, cut to four characters: without `major_code_lv1`, a
  // `major_new` of 123456 gives "1234". With neither it is empty.
  const major_code = String(major_code_lv1 ?? major_new ?? '').slice(0, 4)

  const loadData = async () => (await getMajorNewLv2({ ...auth_info, major_code })).major?.[0] ?? []
  const directions = useRecord({ fetcher: loadData })
  const majorList = directions.data ?? []
  const before = majorList.find(({ code }) => isSameId(code, major_new))
  const initial: Values = { activeMajor: before?.code, keywords: undefined, stags: splitWords(fields.stags) }
  const { values, isChanged, set, submit } = useForm({
    initial,
    // `chosen` is declared further down. That works because this runs on submit, when the render
    // has set it; called during the render above that line, it would throw. `values.keywords`
    // would not do instead, as it is undefined until a keyword is tapped.
    save: ({ activeMajor, stags }): JobParams => ({
      major_new: activeMajor,
      major_name_lv2: majorList.find(({ code }) => code === activeMajor)?.name,
      major_keywords: chosen.join(','),
      stags: stags.join(','),
    }),
    onSaved: answer,
  })
  const leave = useLeave(isChanged)
  const { activeMajor, stags } = values

  // An answer without data becomes an empty record, so that undefined is left to mean that no tags
  // have been loaded. `areUnseen` depends on this difference.
  const fetchDirectionTags = async () =>
    activeMajor ? ((await getDirection({ ...auth_info, major_code, ejid })).data ?? {}) : undefined
  const tags = useRecord({ fetcher: fetchDirectionTags, filter: activeMajor })
  const keywordsBefore = splitWords(major_keywords)
  const { directionData, currentDirectionList } = arrangeKeywords(tags.data, keywordsBefore, stags)
  // Saved without a look at them, they stay.
  const areUnseen = !tags.data && activeMajor === before?.code
  // Needs `??`, not a check of the length: whoever takes out the last keyword leaves an empty
  // list, and that choice must stand instead of bringing the earlier words back.
  const chosen = values.keywords ?? (areUnseen ? keywordsBefore : currentDirectionList)
  const [isAdding, setAdding] = useState(false)

  const chooseTag = (code: string) => {
    // A tap on the active direction clears it, which also disables the save button. The keywords
    // go back to undefined so that those picked for one direction are not carried to the next; the
    // own tags in `stags` stay.
    if (allowEdit) set({ activeMajor: code === activeMajor ? undefined : code, keywords: undefined })
  }
  const chooseDirection = (name: string) => {
    // Removal is tried before the limit, so a full selection can still be reduced. The first tap
    // copies the whole of `chosen` into the form, and from then on the loaded tags no longer
    // decide what is selected.
    if (chosen.includes(name)) set({ keywords: chosen.filter(other => other !== name) })
    else if (chosen.length >= mostKeywords) toast('最多可选3个关键词')
    else set({ keywords: [...chosen, name] })
  }
  const handleAddTag = (typed: string) => {
    // A comma stands between two of them.
    const name = typed.trim().replaceAll(',', '，')
    if (!name) return toast('标签不能为空')
    // Compared after trimming and replacing, thus in the form in which it would be stored: " a,b "
    // is looked up as "a，b". Suggested and own words both count as taken.
    if ([...directionData.flatMap(({ names }) => names), ...stags].includes(name)) return toast('不能重复创建标签')
    // This adds the word to the own tags and leaves `keywords` as it is.
    set({ stags: [...stags, name] })
    setAdding(false)
  }
  return (
    <Page CustomTitleBar={<TitleBar title="" leftComponent={<BackButton onPress={leave} />} />}>
      <RecordLoader record={directions}>
        {() => (
          <>
            <Scroll contentContainerStyle={content}>
              <Heading accessibilityRole="header">优先招哪些方向的人</Heading>
              <MajorSection majorList={majorList} activeMajor={activeMajor} chooseTag={chooseTag} />
              {activeMajor ? (
                <RecordLoader record={tags}>
                  {() => (
                    <KeywordSection
                      directionData={directionData}
                      stags={stags}
                      chosen={chosen}
                      chooseDirection={chooseDirection}
                      openInputDialog={() => setAdding(true)}
                    />
                  )}
                </RecordLoader>
              ) : null}
            </Scroll>
            <Foot>
              <Button type="button_xl_block_black_round" style={wide} disabled={!activeMajor} onClick={submit}>
                保存
              </Button>
            </Foot>
          </>
        )}
      </RecordLoader>
      <OneLineInputSheet
        visible={isAdding}
        settings={addSettings}
        onSave={handleAddTag}
        onClose={() => setAdding(false)}
      />
    </Page>
  )
}

const content = { paddingTop: 8, paddingHorizontal: 16, paddingBottom: 160 }
/**
 * Without `as const`, `alignSelf` would widen to string, which the style types do not accept.
 */
const wide = { alignSelf: 'center', width: 200 } as const
