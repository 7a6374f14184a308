/*
 * Shows MoodGrid with nothing chosen, with one mood chosen and without moods.
 */
import { alive } from '@/components/sample/alive'
import { samplesOf } from '@/components/sample/Samples'
import { MoodGrid } from '@/page/content/publish/mood/MoodGrid'

const names = ['小得意', '平静', '没电了', '纠结', '开心', '被暖到', '忙到飞起']
const signs = ['proud', 'calm', 'tired', 'thinking', 'glad', 'moved', 'busy']
/**
 * The index serves as id and pairs both lists, so names and signs must keep the same order and
 * length.
 */
const moods = names.map((brief_title, id) => ({ id, brief_title, url: `/api/pictures/sign/${signs[id]}.svg` }))

/**
 * Feeds a choice back as the selected prop, so the sample reacts to it.
 */
const Grid = alive(MoodGrid, change => ({ onSelect: selected => change({ selected }) }))
const onSelect = () => {}

export default samplesOf(Grid, {
  还没选: { moods, onSelect },
  选了一个: { moods, selected: moods[6], onSelect },
  没有心情: { onSelect },
})
