import type { HonoRequest } from 'hono';

/**
 * Browsers send a request again by themselves when a reused connection closes without an answer, and so does the app
 * after a lost answer. Both keep the key of the first one, and get its answer instead of doing everything twice.
 */
export class RepeatedRequests {
  private readonly answers = new Map<string, Promise<Response>>();

  async answer(request: HonoRequest, act: () => Promise<Response>): Promise<Response> {
    const key = request.header('Idempotency-Key');
    if (!key) return act();
    const name = `${key} ${request.method} ${request.path}`;
    const first = this.answers.get(name) ?? act();
    this.answers.set(name, first);
    const answer = await first;
    // Nothing was done: the request comes again with a new token.
    if (answer.status === 401) this.answers.delete(name);
    return answer.clone();
  }
}
