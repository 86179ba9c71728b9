package solvano

import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.IOException
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.RequestBody
import okio.BufferedSink

/**
 * When a connection breaks, Android's HTTP client sends the request again by itself, though the server may have carried
 * out the first one: money would move twice. A body that can be written only once never goes out again. Requests
 * without one only read: they still do.
 */
fun sendBodiesOnce() {
  OkHttpClientProvider.setOkHttpClientFactory {
    // The provider's other builder keeps answers on the phone, in clear.
    OkHttpClientProvider.createClientBuilder()
      .connectionPool(connections)
      .addInterceptor(heardFault)
      .addInterceptor(oneShot)
      .build()
  }
}

/**
 * Servers close a connection that idles, many after 5 s. What is written into a closed one is lost, and would have to go
 * out again: so none is kept for longer than they do.
 */
private val connections = ConnectionPool(5, 3, TimeUnit.SECONDS)

/**
 * Expo's fetch begins to listen only once it has handed a request over: a fault that is quicker, as of a line that has just
 * been closed, would leave its member waiting.
 */
private val heardFault = Interceptor { chain ->
  try {
    chain.proceed(chain.request())
  } catch (fault: IOException) {
    Thread.sleep(50)
    throw fault
  }
}

private val oneShot = Interceptor { chain ->
  val request = chain.request()
  val body = request.body ?: return@Interceptor chain.proceed(request)
  val answer = chain.proceed(request.newBuilder().method(request.method, OneShotBody(body)).build())
  // The script is given what has come of an answer that breaks off as if it were all, and takes nothing for a yes. Read to
  // its end here, such an answer is a failure.
  answer.body?.source()?.request(Long.MAX_VALUE)
  answer
}

private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun isOneShot() = true

  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}
