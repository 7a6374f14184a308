/*
 * Draws the broadcast editor as a controlled form: the text, the sending state and the handlers
 * come from the parent, and the view itself keeps only whether the notice is shown. Typed text
 * goes out through getCount and has to come back as tip, or the field falls back to the old text.
 * Saving calls setTips without the text, so the parent must already hold it. A tap on a place
 * hands its viewType to onPreview.
 */
import { useState } from 'react'
import { TextInput } from 'react-native'
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, scrollView, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

const { Notice, Content, Box, Input, Count, Label, Place, PlaceText } = makeParts((tokens, isDark) => ({
  Notice: text({
    paddingHorizontal: 16,
    paddingVertical: 10,
    fontSize: 13,
    lineHeight: 18,
    color: tokens['common-secondary'],
    backgroundColor: tokens['bg-page'],
  }),
  Content: scrollView({ flex: 1, padding: 16, backgroundColor: tokens['bg-card'] }),
  Box: view({ padding: 12, borderRadius: 6, backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F8F8FA' }),
  Input: part(TextInput, {
    height: 200,
    padding: 0,
    fontSize: 18,
    lineHeight: 25,
    textAlignVertical: 'top',
    color: tokens['common-primary'],
  }),
  Count: text(
    { fontSize: 12, lineHeight: 18, textAlign: 'right', color: tokens['common-tertiary'] },
    { over: { color: tokens['common-red'] } },
  ),
  Label: text({ marginTop: 28, fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
  Place: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    borderBottomWidth: 1,
    borderBottomColor: tokens['common-border'],
  }),
  PlaceText: text({ flex: 1, fontSize: 15, color: tokens['common-primary'] }),
}))

/**
 * The count turns red above this number, so 100 is still fine and 101 is not. The field has no
 * maxLength and the button stays enabled, so a longer text can still reach setTips.
 */
export const longestTip = 100
/**
 * Spreading a string walks code points, not UTF-16 units: '字😀' counts as 2 here, while its length
 * is 3.
 */
export const countOf = (tip: string) => [...tip].length

/**
 * PreviewSheet shows the card for 1 and the list for any other viewType, so a third place would
 * get the list picture too.
 */
const places = [
  { viewType: 1, name: '我的名片' },
  { viewType: 2, name: '人脉推荐列表' },
]

interface Props {
  tip: string
  isSending: boolean
  /**
   * Gets the whole new text on a change, not a number.
   */
  getCount: (tip: string) => void
  setTips: () => void
  onPreview: (viewType: number) => void
}

/** A line that stands on the member's card, and where it is seen. */
export function EditTipsView({ tip, isSending, getCount, setTips, onPreview }: Props) {
  const { tokens } = useTheme()
  const count = countOf(tip)
  // Nothing sets this back to true, so after the first focus the notice stays away until the view
  // is mounted anew.
  const [showTypeTips, setShowTypeTips] = useState(true)
  // Whoever writes needs the room, which the keyboard has halved.
  const handleCloseTypeTips = () => setShowTypeTips(false)
  return (
    <>
      {showTypeTips ? <Notice>一句话告诉大家你能提供什么、在找什么</Notice> : null}
      <Content keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled">
        <Box>
          <Input
            accessibilityLabel="小广播"
            multiline
            value={tip}
            onChangeText={getCount}
            onFocus={handleCloseTypeTips}
            placeholder="拥有海量精准行业注册用户，主要为职场高阶精英人群，寻内容、资源展示、品牌类合作"
            placeholderTextColor={tokens['common-tertiary']}
          />
          <Count over={count > longestTip}>{`${count}/${longestTip}`}</Count>
        </Box>
        <Button type="button_xl_block_blue_round" style={{ marginTop: 20 }} sending={isSending} onClick={setTips}>
          保存
        </Button>
        <Label>会出现在</Label>
        {places.map(({ viewType, name }) => (
          <Place key={viewType} onPress={() => onPreview(viewType)}>
            <PlaceText>{name}</PlaceText>
            <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
          </Place>
        ))}
      </Content>
    </>
  )
}
