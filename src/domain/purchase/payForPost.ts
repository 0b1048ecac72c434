import { POST_FEE_DUE } from '@/data/errors/errorCodes';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';

/**
 * Posts, and pays in between if the server asks for a fee: what can't be sold is refused before anybody has paid for
 * it. Answers nothing if the fee isn't paid.
 */
export async function payForPost<Post>(
  post: () => Promise<Post>,
  pay: () => Promise<boolean>,
): Promise<Post | undefined> {
  try {
    return await post();
  } catch (error) {
    if (GraphGQLErrorParser(error).code !== POST_FEE_DUE) throw error;
  }
  return (await pay()) ? post() : undefined;
}
