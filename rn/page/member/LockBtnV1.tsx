import { noop } from 'es-toolkit'
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'

const place = { marginTop: 10 }
/** Without a label after it, it stands in the middle. */
const Lock = () => <IconPicture kind="lock" size={20} color="#573300" />

/** Stands where a membership opens what the person has to show. */
export const LockBtnV1 = ({ onClick = noop }: { onClick?: () => void }) => (
  <Button type="button_s_exact_gold_round" icon={<Lock />} onClick={onClick} style={place} />
)
