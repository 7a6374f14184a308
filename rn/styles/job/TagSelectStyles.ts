import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { deviceW } from '@/components/scale/base375'
import { isIOS } from '@/core/device/isIOS'

const grey = '#F2F4F8'

/** An input, and below it what was chosen, each in a chip that can be taken away. */
export const TagSelectStyles = makeParts(() => ({
  Container: view({ flex: 1 }),
  ContentContainer: view({ flex: 1, marginHorizontal: 20 }),
  InputWrapper: view({
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    marginTop: 16,
    borderRadius: 2,
    backgroundColor: grey,
  }),
  TagIcon: image({ width: 12, height: 12, marginLeft: 12 }),
  SelectTagWrapper: view({ flexDirection: 'row', flexWrap: 'wrap', marginTop: 16 }),
  SelectItem: view({
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    height: 28,
    maxWidth: deviceW,
    marginRight: 8,
    marginBottom: 8,
    paddingHorizontal: 12,
    paddingTop: isIOS() ? 8 : 6,
    paddingBottom: 8,
    borderRadius: 14,
    backgroundColor: grey,
  }),
  SelectText: text({
    flexShrink: 1,
    maxWidth: deviceW - 40,
    marginRight: 15,
    fontSize: 11,
    lineHeight: 14,
    color: '#222222',
  }),
  RightIcon: image({ width: 8, height: 8 }),
  // Lies over the room that the text leaves at its right. A tap beside it, up to the chip's end, counts too.
  RightIconWrapper: {
    ...touchable({
      position: 'absolute',
      top: 2,
      right: 12,
      paddingVertical: 8,
      paddingLeft: 8,
      paddingRight: 0,
    }),
    props: { hitSlop: { top: 2, right: 12, bottom: 2 } },
  },
  tipWrapper: view({ alignItems: 'center', height: 52, marginTop: 28 }),
  tipContent: text({ fontSize: 15, textAlign: 'center', color: '#B1B6C1' }),
}))
