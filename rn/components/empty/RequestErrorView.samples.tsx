/*
 * Shows both shapes of the failure notice, with an idle retry.
 */
import { RequestErrorView } from '@/components/empty/RequestErrorView'
import { samplesOf } from '@/components/sample/Samples'

const onPress = () => {}

export default samplesOf(RequestErrorView, { 一行: { isV6Style: true, onPress }, 一列: { onPress } })
