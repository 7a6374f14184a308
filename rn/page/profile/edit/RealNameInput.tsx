/*
 * Shows the name with a pencil and lets it be changed in one of two ways. In place, a text field
 * reports each change to the owner and is sized by a hidden copy of its text. With
 * `useSeconedPage` the name is only a button that opens a page, and the owner hears of the name
 * when that page saves. Both ways share the start and end of editing, and the owner holds the
 * value throughout.
 */
import { useRef, useState } from 'react'
import { Image, StyleSheet, TextInput } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { useTheme } from '@/components/theme/useTheme'
import { toast } from '@/core/message/toast'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { RealNamePage } from '@/page/profile/edit/RealNamePage'
import smallPencil from '@/resource/profile/ic_edit_pencil.png'
import bigPencil from '@/resource/profile/reg_name_edit.png'

interface Props {
  value?: string
  /**
   * In place it gets unfinished names as they are typed, empty ones included.
   */
  onChangeText: (name: string) => void
  placeholder?: string
  placeholderTextColor?: string
  big?: boolean
  /** The server wants another name. */
  forceRed?: boolean
  /** The name is written on a page of its own, where the server judges it first. */
  useSeconedPage?: boolean
  /**
   * Also called when the second page closes, whether or not a name was saved.
   */
  onBlur?: () => void
  /** Older callers name their page; the records have it from the route. */
  pingPage?: string
  /** The record's name begins with it. Without one nothing is recorded. */
  pingV2EventNamePre?: string
  req?: Partial<RouteRecord>
}

/**
 * The width while typing, and the most that the field takes at rest.
 */
const editingWidth = 220
/** Room for the cursor behind the last letter. */
const cursorRoom = 4

/**
 * `Measure` lies outside the layout and cannot be seen. Its font size and weight must match those
 * of the field in `styles`, or the field gets the wrong width.
 */
const { Line, Name, Measure, Pencil } = makeParts(tokens => ({
  Line: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', maxWidth: '100%' }),
  Name: text(
    { flexShrink: 1, fontSize: 18, lineHeight: 26, fontWeight: '600', color: tokens['common-primary'] },
    { big: { fontSize: 24, lineHeight: 34 }, wrong: { color: tokens['common-red'] } },
  ),
  Measure: text(
    { position: 'absolute', opacity: 0, fontSize: 18, lineHeight: 26, fontWeight: '600' },
    { big: { fontSize: 24, lineHeight: 34 } },
  ),
  Pencil: touchable({ marginLeft: 6, padding: 4 }),
}))

/** The member's true name, and a pencil beside it. */
export function RealNameInput({
  value = '',
  onChangeText,
  placeholder = '姓名',
  placeholderTextColor,
  big = false,
  forceRed = false,
  useSeconedPage = false,
  onBlur,
  pingV2EventNamePre,
  req = {},
}: Props) {
  const { tokens } = useTheme()
  const input = useRef<TextInput>(null)
  const [focusing, setFocusing] = useState(false)
  // Zero until the first layout, so the field is just `cursorRoom` wide before that.
  const [textWidth, setTextWidth] = useState(0)
  const [realnameInputShow, showRealnameInput] = useState(false)
  const hintColor = placeholderTextColor ?? tokens['common-tertiary']

  // Runs on focus or when the second page opens, so the record is made once for each start of
  // editing.
  const begin = () => {
    setFocusing(true)
    if (pingV2EventNamePre) ping({ event_name: `${pingV2EventNamePre}_name_edit`, req })
  }
  const end = () => {
    setFocusing(false)
    onBlur?.()
  }
  // The name and the pencil share this handler, and so its guard against repeated taps.
  const openInput = useTapOnce(() => {
    begin()
    showRealnameInput(true)
  })
  const pencil = (
    <Image source={big ? bigPencil : smallPencil} tintColor={tokens['common-tertiary']} style={square(big ? 18 : 14)} />
  )

  // The hooks are all above this branch, so changing the prop between renders keeps their order.
  if (useSeconedPage) {
    const close = () => {
      showRealnameInput(false)
      end()
    }
    // Judges the text on the page, not the owner's value. A name of spaces only counts as empty:
    // it brings a toast and false.
    const hasName = ({ value }: { value: string }) => {
      if (!value.trim()) toast('请填写姓名')
      return Boolean(value.trim())
    }
    return (
      <Line>
        <Name
          accessibilityRole="button"
          accessibilityLabel={value || placeholder}
          numberOfLines={1}
          big={big}
          wrong={forceRed}
          style={!value && { color: hintColor }}
          onPress={openInput}
        >
          {value || placeholder}
        </Name>
        <Pencil accessibilityLabel="修改姓名" hitSlop={10} onPress={openInput}>
          {pencil}
        </Pencil>
        {realnameInputShow ? (
          <RealNamePage value={value} checkBeforeSave={hasName} onSave={onChangeText} onClose={close} />
        ) : null}
      </Line>
    )
  }

  // A measured width of 60 gives 64 at rest, and one of 230 is cut to 220. With the focus it is
  // 220 for either, so the field does not move while typing.
  const width = focusing ? editingWidth : Math.min(editingWidth, textWidth + cursorRoom)
  return (
    <Line>
      <Measure
        aria-hidden
        numberOfLines={1}
        big={big}
        onLayout={({ nativeEvent }) => setTextWidth(nativeEvent.layout.width)}
      >
        {value || placeholder}
      </Measure>
      <TextInput
        ref={input}
        accessibilityLabel="姓名"
        style={[styles.input, big && styles.big, { width, color: tokens[forceRed ? 'common-red' : 'common-primary'] }]}
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        placeholderTextColor={hintColor}
        onFocus={begin}
        onBlur={end}
      />
      <Pencil accessibilityLabel="修改姓名" hitSlop={10} onPress={() => input.current?.focus()}>
        {pencil}
      </Pencil>
    </Line>
  )
}

const styles = StyleSheet.create({
  input: { height: 40, padding: 0, fontSize: 18, fontWeight: '600' },
  big: { height: 48, fontSize: 24 },
})
