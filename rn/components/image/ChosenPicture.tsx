import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable, view } from '@/components/parts/Part'

interface Props {
  /** Its address on this phone. */
  uri: string
  onRemove: () => void
}

const { Place, Picture, Remover } = makeParts(tokens => ({
  Place: view({ alignSelf: 'flex-start' }),
  Picture: image({ width: 72, height: 72, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Remover: touchable({
    position: 'absolute',
    top: -6,
    right: -6,
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  }),
}))

/** A picture that is about to be sent, with a cross that takes it away. */
export const ChosenPicture = ({ uri, onRemove }: Props) => (
  <Place>
    <Picture source={{ uri }} accessibilityLabel="已选图片" />
    <Remover accessibilityLabel="移除图片" hitSlop={8} onPress={onRemove}>
      <IconPicture kind="close" size={10} color="white" />
    </Remover>
  </Place>
)
