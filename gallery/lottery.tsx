import { LuckyDrawGrid as Grid } from '../src/components/lottery/LuckyDrawGrid'
import { toast } from '../src/platform/overlays'

export const LuckyDrawGrid = () => <Grid getActiveIndex={(position) => toast(`${position}元现金红包`)} />
