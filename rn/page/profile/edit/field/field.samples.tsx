/*
 * Lists the states of the name field for the sample viewer: edited in place, edited on a second
 * page, empty, marked red and very long.
 */
import { useState } from 'react'
import type { Samples } from '@/components/sample/Samples'
import { NameWithEdit } from '@/page/profile/edit/field/NameWithEdit'
import { RealNameInput } from '@/page/profile/edit/RealNameInput'

/**
 * Keeps the name in state, since the input shows the value it is given.
 */
function InPlace() {
  const [name, setName] = useState('林晚')
  return <RealNameInput big value={name} onChangeText={setName} />
}

const samples: Samples = {
  name: 'RealNameInput',
  states: {
    就地修改: <InPlace />,
    在另一页修改: <NameWithEdit realname="林晚" updateInfo={() => {}} />,
    没有填: <NameWithEdit updateInfo={() => {}} />,
    要改: <NameWithEdit realname="林总" forceRed updateInfo={() => {}} />,
    很长: <NameWithEdit realname="阿依古丽帕夏·吐尔逊买买提·阿卜杜热合曼" updateInfo={() => {}} />,
  },
}

export default samples
