/*
 * Draws a scrolling grid of emoji with an erase button floating over its lower right corner. It
 * keeps no state: a tap hands the code, or the wish to erase, to the caller, which changes the
 * text.
 */
import { Image, ScrollView } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { type EmojiCode, emojiCodes } from '@/core/util/emoji'
import { emojiPictures } from '@/resource/kit/emoji/emojiPictures'

interface Props {
  onPress: (code: EmojiCode) => void
  onErase: () => void
}

/**
 * Seven cells fill a row: 7 × 14.28% is 99.96%, just under the full width, so the seventh does not
 * wrap.
 */
const { Panel, Cell, Eraser } = makeParts(tokens => ({
  Panel: view({ height: 248, borderTopWidth: 0.5, borderTopColor: tokens['common-border'] }),
  Cell: touchable({ alignItems: 'center', justifyContent: 'center', width: '14.28%', height: 48 }),
  Eraser: touchable({
    position: 'absolute',
    right: 12,
    bottom: 10,
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 36,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
}))
/**
 * The eraser reaches 46 above the bottom (10 + 36), so a bottom padding of 56 lets the last row
 * scroll clear of it.
 */
const grid = { flexDirection: 'row', flexWrap: 'wrap', paddingTop: 8, paddingHorizontal: 8, paddingBottom: 56 } as const
const size = { width: 28, height: 28 }

/** Stands in the place of the keyboard. */
export function EmojiPanel({ onPress, onErase }: Props) {
  // Codes carry brackets that a screen reader should not speak: slice(1, -1) makes 微笑 of [微笑].
  const { tokens } = useTheme()
  return (
    <Panel>
      <ScrollView contentContainerStyle={grid} keyboardShouldPersistTaps="always">
        {emojiCodes.map(code => (
          <Cell key={code} accessibilityLabel={code.slice(1, -1)} onPress={() => onPress(code)}>
            <Image source={emojiPictures[code]} style={size} />
          </Cell>
        ))}
      </ScrollView>
      <Eraser accessibilityLabel="删除" onPress={onErase}>
        <IconPicture kind="erase" size={22} color={tokens['common-secondary']} />
      </Eraser>
    </Panel>
  )
}
