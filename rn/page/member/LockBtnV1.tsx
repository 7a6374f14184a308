import { noop } from 'es-toolkit'
import { Image } from 'react-native'
import { Button } from '@/components/button/Button'
import { iconPictures } from '@/components/icon/iconPictures'
import { square } from '@/components/scale/square'

const place = { marginTop: 10 }
/** Without a label after it, it stands in the middle. */
const Lock = () => <Image source={iconPictures.lock} tintColor="#573300" accessibilityLabel="解锁" style={square(20)} />

/** Stands where a membership opens what the person has to show. */
export const LockBtnV1 = ({ onClick = noop }: { onClick?: () => void }) => (
  <Button type="button_s_exact_gold_round" icon={<Lock />} onClick={onClick} style={place} />
)
