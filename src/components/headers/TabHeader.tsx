import { useGround } from '@/theme/ground';
import { PageHeader } from './PageHeader';

/** Stays over a tab's page, which scrolls away beneath it. */
export function TabHeader({ hasAnimation }: { hasAnimation?: boolean }) {
  const { line } = useGround();
  return (
    <PageHeader
      hasQuestion
      hasAnimation={hasAnimation}
      // With what the row leaves free itself these are ten points below its buttons.
      style={{ paddingBottom: 7, borderBottomWidth: 1, borderBottomColor: line }}
    />
  );
}
