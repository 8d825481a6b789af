/*
 * Draws the prize grid and shows the reported position as a sum in a toast.
 */
import { LuckyDrawGrid as Grid } from '@/components/lottery/LuckyDrawGrid'
import { toast } from '@/platform/overlays'

export const LuckyDrawGrid = () => <Grid getActiveIndex={(position) => toast(`${position}元现金红包`)} />
