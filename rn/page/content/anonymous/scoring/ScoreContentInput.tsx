/*
 * Lets the member fill in a name, a cover and a few words, for a theme as well as for something to
 * score. The values belong to the parent: each edit goes out through onChange and comes back as
 * new props. Only the uri picked last is kept here, to sort out measurements that arrive late.
 */
import { useRef } from 'react'
import { Image } from 'react-native'
import { pickImage } from '@/components/image/pickImage'
import { TextRow } from '@/components/input/TextRow'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { ScoreCover } from '@/page/content/anonymous/scoring/publishScoreContent'
import { ScoreCoverImage } from '@/page/content/anonymous/scoring/ScoreCoverImage'
import { previewSizeOf } from '@/page/content/publish/image/previewSizeOf'

export interface ScoreText {
  title: string
  description: string
  cover?: ScoreCover
}

interface Props {
  /** "评分主题" or "评分对象". */
  name: string
  values: ScoreText
  errors: { readonly [Field in keyof ScoreText]?: string }
  /**
   * Gets just the fields that changed, so the parent has to merge them into its values and not
   * replace them.
   */
  onChange: (fields: Partial<ScoreText>) => void
}

const { Cover, Words, Label, Hint } = makeParts(tokens => ({
  Cover: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Words: view({ flex: 1, gap: 6 }),
  Label: text({ fontSize: 15, fontWeight: '500', color: tokens['common-primary'] }),
  Hint: text({ fontSize: 13, color: tokens['common-tertiary'] }, { wrong: { color: tokens['common-red'] } }),
}))

/** What a theme is called, or something to score: its name, its picture, and a few words. */
export function ScoreContentInput({ name, values, errors, onChange }: Props) {
  const { react_id } = usePageContext()
  const { title, description, cover } = values
  // A ref and not state: the callback of Image.getSize has to read the latest uri when it runs,
  // and a change needs no new render.
  const chosen = useRef('')

  const chooseCover = useTapOnce(async () => {
    // Who chooses none keeps the one that is there.
    const [picked] = await pickImage(react_id).catch(() => [])
    // A rejected pick ends here too, since the catch above turns it into an empty list.
    if (!picked) return
    const { pic: uri, ...size } = picked
    chosen.current = uri
    // Shows the picture at once with a size worked out from the pick. The measured size replaces
    // it below; if measuring fails, the empty handler lets this one stand.
    onChange({ cover: { uri, ...previewSizeOf(size) } })
    Image.getSize(
      uri,
      (width, height) => {
        // If A is picked and then B, the size of A may arrive last. chosen holds the uri of B by
        // then, so the answer is dropped; otherwise the cover would jump back to A.
        if (chosen.current === uri) onChange({ cover: { uri, width, height } })
      },
      () => {},
    )
  })

  return (
    <>
      <TextRow
        title={`${name}名称`}
        placeholder="起一个一看就懂的名字"
        maxLength={30}
        value={title}
        error={errors.title}
        onChangeText={title => onChange({ title })}
      />
      <Cover accessibilityLabel="选择封面" onPress={chooseCover}>
        <ScoreCoverImage uri={cover?.uri} size={80} />
        <Words>
          <Label>封面</Label>
          <Hint wrong={Boolean(errors.cover)}>
            {errors.cover ?? (cover ? '点击更换图片' : '选一张图片，让大家认得出')}
          </Hint>
        </Words>
      </Cover>
      <TextRow
        title="简介"
        placeholder="补充几句（选填）"
        maxLength={200}
        value={description}
        onChangeText={description => onChange({ description })}
      />
    </>
  )
}
